namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The tuning of fields and the camera. Times are seconds.</summary>
    public sealed class Field
    {
        public const DrawLayer SortingLayerID_Field = DrawLayer.Main;
        public const DrawLayer SortingLayerID_Effect = DrawLayer.Front;

        /// <summary>How flat a circle on the ground looks.</summary>
        public const float GroundSlant = .62f;

        public required int resourceHP;

        /// <summary>What a hero is seen to deliver: gold, then stars.</summary>
        public required Sprite[] submitSpriteArr;

        public float cameraZoom_Lobby = 1, cameraZoom_Stage = 1, cameraZoom_InfiniteTower = 1;
        public float fieldItemAutoCollectTime = 5;

        // Nothing reads these.
        public float resourceRespawnInterval, collectWaitTime, dragSensitivity = 0.1f, cameraMoveSpeed = 1;

        public static Layers LayerMask_FieldSearchable { get; } = Layers.Named("FieldSearchable");

        /// <summary>Where things stand. Shots and taps meet a body at its chest; an area on the ground goes by the feet.</summary>
        public static Layers LayerMask_Feet { get; } = Layers.Named("Feet");

        public Sprite? GetSubmitSprite_Func(ItemType itemType) => itemType switch
        {
            ItemType.Gold => submitSpriteArr[0],
            ItemType.Star => submitSpriteArr[1],
            _ => null,
        };
    }
}
