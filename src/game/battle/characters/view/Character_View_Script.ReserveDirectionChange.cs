namespace Driftward.Game;

public partial class Character_View_Script
{
    /// <summary>Turns a figure round with a quick squash, and not more often than the eye can follow.</summary>
    public sealed class ReserveDirectionChange
    {
        private readonly IView viewClass;
        private readonly Brumwick.ReserveSystem.ReserveSystem reserveClass;
        private bool isFlip;

        public ReserveDirectionChange(IView viewClass)
        {
            this.viewClass = viewClass;
            reserveClass = new(Battle.charLookDirSwitchMinInterval, CallDel_Func, Host);
        }

        /// <summary>A component with a skeleton. Its node is squashed, and it hosts the routines.</summary>
        public interface IView
        {
            Skeleton GetAnimationState_Func();
        }

        public bool IsCharDirLeft { get; private set; } = true;

        private Component Host => (Component)viewClass;

        public void Activate_Func()
        {
            (IsCharDirLeft, isFlip) = (true, false);
            // Its last life may have ended in the middle of a turn.
            Squash(0);
            Mirror();
            reserveClass.Activate_Func();
            Host.StartRoutine(Flip_Cor());
        }

        public void SetDirection_Func(bool isCharDirLeft, bool isImmediateChange)
        {
            if (isCharDirLeft == IsCharDirLeft)
                return;

            IsCharDirLeft = isCharDirLeft;
            reserveClass.OnReserve_Func(isImmediateChange);
        }

        private void CallDel_Func()
        {
            if (Battle.charFlipFrame == 0)
                Mirror();
            else
                isFlip = true;
        }

        private IEnumerator Flip_Cor()
        {
            while (true)
            {
                while (!isFlip)
                    yield return null;

                isFlip = false;

                // It may have turned back while the change waited; a squash without a turn would look like a twitch.
                if (viewClass.GetAnimationState_Func().ScaleX > 0 == IsCharDirLeft)
                    continue;

                for (var frame = 0; frame <= Battle.charFlipFrame; frame++)
                {
                    Squash(frame);
                    yield return null;
                }

                Mirror();
                for (var frame = Battle.charFlipFrame; frame >= 0; frame--)
                {
                    Squash(frame);
                    yield return null;
                }
            }
        }

        private void Squash(int frame) => Host.Node.LocalScale = new Vector2(1 - Battle.charFlipValue * frame, 1);

        private void Mirror() => viewClass.GetAnimationState_Func().ScaleX = IsCharDirLeft ? 1 : -1;
    }
}
