/*
 * Turns height on the field into draw order. Objects subscribe through IControlledSortingOrder,
 * and SetImageLayer_Cor, started once by FieldSystem_Manager, walks the list each time it resumes
 * and hands every one a fresh order. Heights are measured from the centre given to SetOffset_Func,
 * which changes whenever another field becomes current.
 */
namespace Driftward.Game;

public sealed partial class FieldSystem_Manager
{
    /// <summary>Draws what stands lower on the field in front of what stands higher.</summary>
    public sealed class SortingOrderController
    {
        private const int CentreOrder = 2000, OrdersPerUnit = 100;

        private readonly List<IControlledSortingOrder> fieldLayerControledList = [];
        private float offsetPosY;

        /// <summary>Something whose depth follows its height.</summary>
        public interface IControlledSortingOrder
        {
            float GetPosY_Func();
            void SetSortingOrder_Func(int sortingOrder);
        }

        public int ItemNum => fieldLayerControledList.Count;

        /// <summary>The order of something that stands this far above the field's centre.</summary>
        public static int GetOrderAboveCentre_Func(float height) => (int)(height * -OrdersPerUnit) + CentreOrder;

        public int GetSortingOrder_Func(float worldPosY) => GetOrderAboveCentre_Func(worldPosY - offsetPosY);
        public void SetOffset_Func(float centrePosY) => offsetPosY = centrePosY;
        public void Subscribe_Func(IControlledSortingOrder item) => fieldLayerControledList.AddNewItem_Func(item);
        public void Unsubscribe_Func(IControlledSortingOrder item) => fieldLayerControledList.Remove(item);
        public bool IsSubscribe_Func(IControlledSortingOrder item) => fieldLayerControledList.Contains(item);

        public IEnumerator SetImageLayer_Cor()
        {
            while (true)
            {
                // Neither call may subscribe or remove an item, because changing the list during
                // foreach throws.
                foreach (var item in fieldLayerControledList) item.SetSortingOrder_Func(GetSortingOrder_Func(item.GetPosY_Func()));
                yield return null;
            }
        }
    }
}
