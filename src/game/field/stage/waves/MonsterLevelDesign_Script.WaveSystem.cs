/*
 * Keeps a shared queue of countdown controllers for groups that use the wave system. A group
 * borrows one for its number of entries, hands it the monsters that arrive, and gives it back when
 * deactivated. When the countdown reaches zero, the controller calls
 * SetSpawnMonsterAnnihilation_Func, which cuts the child groups' delays short.
 */
namespace Driftward.Game;

public sealed partial class MonsterLevelDesign_Script
{
    /// <summary>Lends out the controllers that notice when a group has been wiped out.</summary>
    public static class WaveSystem
    {
        private static readonly Queue<WaveController> waveControllerClassQueue = new();

        public static WaveController Spawn_Func(MonsterLevelDesign_Script group, int monsterNum)
        {
            var controller = waveControllerClassQueue.TryDequeue(out var free) ? free : new WaveController();
            controller.Activate_Func(group, monsterNum);
            return controller;
        }

        public static void Despawn_Func(WaveController controller)
        {
            controller.Deactivate_Func();
            waveControllerClassQueue.Enqueue(controller);
        }

        /// <summary>Counts one group's monsters down.</summary>
        public sealed class WaveController
        {
            private readonly List<Monster_Script> monsterClassList = [];
            private MonsterLevelDesign_Script? monsterLDClass;
            private int monsterNum;

            public void Activate_Func(MonsterLevelDesign_Script group, int entryNum) => (monsterLDClass, monsterNum) = (group, entryNum);

            public void Deactivate_Func()
            {
                // Monsters still listed are unsubscribed before the controller goes back to the
                // queue, so their deaths do not reach it during its next loan.
                foreach (var monster in monsterClassList) monster.Unsubscribe_Death_Func(CallDel_KillMonster_Func);
                monsterClassList.Clear();
                (monsterLDClass, monsterNum) = (null, 0);
            }

            public void SpawnMonster_Func(Monster_Script monster)
            {
                monsterClassList.AddNewItem_Func(monster);
                monster.Subscribe_Death_Func(CallDel_KillMonster_Func);
            }

            private void CallDel_KillMonster_Func(IFieldSearchable dead)
            {
                if (dead is not Monster_Script monster) return;
                // The count starts from the planned entries, not the arrivals: with 3 planned and
                // 2 dead it stands at 1, and the group is not yet wiped out.
                if (monsterClassList.Remove(monster) && --monsterNum == 0) monsterLDClass?.SetSpawnMonsterAnnihilation_Func();
                monster.Unsubscribe_Death_Func(CallDel_KillMonster_Func);
            }
        }
    }
}
