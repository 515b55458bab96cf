/*
 * Keeps a body and its shadow in step. Setting a height moves the body node at once and starts or
 * stops a routine that rescales the shadow in each step from where the body then is. Rest height
 * and rest scale are read when the object is made, and lifts and scales are measured from them.
 * Fading touches the shadow's alpha alone.
 */
namespace Driftward.Game;

public partial class Character_View_Script
{
    /// <summary>Lifts the body above a shadow that shrinks with the height.</summary>
    private sealed class BodyShadowControl(Node bodyTrf, SpriteView shadowSRend)
    {
        /// <summary>
        /// Keeps the scale above zero at or beyond the vanishing height, where 1 - lift /
        /// ShadowRevisionSize is 0 or less.
        /// </summary>
        private const float MinShadowShare = .001f;

        private readonly Vector2 defaultScale = shadowSRend.Node.LocalScale;
        private Routine? shadowSizeCor;

        public float DefaultHeight { get; } = bodyTrf.LocalPosition.Y;

        /// <summary>The height at which the shadow would vanish.</summary>
        private float ShadowRevisionSize => defaultScale.X * DataBase_Manager.Battle.ShadowRevisionValueByCharHeight;

        public void SetHeight_Func(float height)
        {
            bodyTrf.LocalPosition = bodyTrf.LocalPosition with { Y = DefaultHeight + height };
            OnShadowResize_Func(height > DefaultHeight);
            // Stopping the routine leaves the shadow at its last shrunken scale, so the full one
            // is put back here.
            if (height <= DefaultHeight)
                shadowSRend.Node.LocalScale = defaultScale;
        }

        public void OnShadowResize_Func(bool isOn)
        {
            if (!isOn)
                shadowSizeCor?.Stop();
            else if (shadowSizeCor is not { IsRunning: true })
                shadowSizeCor = Coroutine_C.StartCoroutine_Func(ShadowResize_Cor());
        }

        public void SetFade_Func(float alpha) => shadowSRend.Color = shadowSRend.Color.WithAlpha(Battle.shadowDefaultAlphaValue * alpha);

        public IEnumerator ShadowFade_Cor(float time)
        {
            yield return Coroutine_C.GetWaitForSeconds_Cor(elapsed => SetFade_Func(1 - elapsed / time), time);
            SetFade_Func(0);
        }

        private IEnumerator ShadowResize_Cor()
        {
            while (true)
            {
                var lift = bodyTrf.LocalPosition.Y - DefaultHeight;
                // A lift of half the ShadowRevisionSize gives half the default scale.
                shadowSRend.Node.LocalScale = defaultScale * Math.Clamp(1 - lift / ShadowRevisionSize, MinShadowShare, 1);
                yield return null;
            }
        }
    }
}
