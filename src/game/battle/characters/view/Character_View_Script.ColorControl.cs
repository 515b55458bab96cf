/*
 * Drives two separate properties of a body: a lasting tint chosen from layered colours, and a
 * short white flash run by a routine. Each change to the set of layers applies the tint again.
 * Both kinds of flash share one routine, so a new flash replaces the one in progress.
 */
namespace Driftward.Game;

public partial class Character_View_Script
{
    /// <summary>Tints the body with the highest of its colour layers, and flashes it white.</summary>
    private sealed class ColorControl(Visual body)
    {
        private readonly SortedList<int, Color> colorStatusDataList = [];
        private Routine? onColorCor;

        public void Deactive_Func()
        {
            // A stopped flash never reaches its own closing SetFlash(0), so the flash is cleared
            // below by hand.
            onColorCor?.Stop();
            colorStatusDataList.Clear();
            ApplyTint();
            SetFlash(0);
        }

        /// <summary>A layer that is in use keeps its colour.</summary>
        public void ActivateAdditionalColor_Func(Color color, int layerID)
        {
            if (colorStatusDataList.TryAdd(layerID, color))
                ApplyTint();
        }

        public void DeactivateAdditionalColor_Func(int layerID)
        {
            if (colorStatusDataList.Remove(layerID))
                ApplyTint();
        }

        /// <summary>
        /// Rises and falls in a triangle: progress 0.25 gives half of deepPer, 0.5 all of it and 1
        /// nothing.
        /// </summary>
        public void OnPingPongColor_Func(float time, float deepPer) => Flash(time, progress => (1 - Math.Abs(2 * progress - 1)) * deepPer);

        public void SetColorAndRestore_Func(float restoreTime, float fillPhaseValue) =>
            Flash(restoreTime, progress => (1 - progress) * fillPhaseValue);

        // On the shared host, because a monster's arrival flash starts before its view is shown.
        private void Flash(float time, Func<float, float> strength)
        {
            onColorCor?.Stop();
            onColorCor = Coroutine_C.StartCoroutine_Func(Flash_Cor(time, strength));
        }

        private IEnumerator Flash_Cor(float time, Func<float, float> strength)
        {
            // A time of zero, or one no longer than the first step, skips the loop, so nothing is
            // divided by zero.
            for (var elapsed = Time.Delta; elapsed < time; elapsed += Time.Delta)
            {
                SetFlash(strength(elapsed / time));
                yield return null;
            }

            SetFlash(0);
        }

        private void SetFlash(float strength) => body.Flash = Color.White.WithAlpha(strength);

        /// <summary>
        /// The list is sorted by layer ID, so its last value belongs to the highest layer.
        /// </summary>
        private void ApplyTint() => body.Color = colorStatusDataList.Count > 0 ? colorStatusDataList.Values[^1] : Color.White;
    }
}
