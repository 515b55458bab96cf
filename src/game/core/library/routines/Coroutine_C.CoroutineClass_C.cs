/*
 * Runs routines on one shared component and files their handles under optional text keys, so that
 * a later call can stop a routine by name. Each entry point calls Init_Func first, which creates
 * the table only if there is none, so no separate set-up call has to come before.
 */
using System.Diagnostics.CodeAnalysis;
using Brumwick.Singleton;

namespace Driftward.Game;

public static partial class Coroutine_C
{
    /// <summary>The shared host. A key keeps its first routine, even one that has ended, until it is stopped by that key.</summary>
    public sealed class CoroutineClass_C : Singleton_Func<CoroutineClass_C>
    {
        private Dictionary<string, Routine?>? coroutineDic;

        public bool IsInitialize => coroutineDic is not null;

        /// <summary>
        /// The callback runs only once the inner routine has finished; stopping the handle earlier
        /// skips it.
        /// </summary>
        public static IEnumerator StartCoroutine_Cor(IEnumerator routine, Action doneDel)
        {
            yield return routine;
            doneDel();
        }

        [MemberNotNull(nameof(coroutineDic))]
        public override void Init_Func() => coroutineDic ??= [];

        public Routine? StartCoroutine_Func(IEnumerator routine, string? key = null)
        {
            Init_Func();
            var handle = StartRoutine(routine);
            if (!string.IsNullOrWhiteSpace(key))
                coroutineDic.Add_Func(key, handle);
            return handle;
        }

        public Routine? StartCoroutine_Func(IEnumerator routine, Action doneDel, string? key = null) =>
            StartCoroutine_Func(StartCoroutine_Cor(routine, doneDel), key);

        public void StopCoroutine_Func(string key)
        {
            Init_Func();
            // An unknown key does nothing. The stored handle can be null, hence the second check.
            if (coroutineDic.Remove(key, out var handle))
                handle?.Stop();
        }
    }
}
