using DisperseData = Driftward.Game.Abnormal_Function_DisperseProjectile_Script.DisperseData;

namespace Driftward.Game;

public sealed partial class Projectile_Script
{
    /// <summary>What a launcher says about one flight.</summary>
    public struct ActiveData
    {
        public Character_Script attackerCharClass;
        public int damageValue;
        public DamagePrintType damagePrintType;

        /// <summary>None leaves it to the template.</summary>
        public FieldSearchableType targetType;

        /// <summary>How many hits on the way end the flight; 0 means that none do, and less that there are none.</summary>
        public int penetrationNum;

        /// <summary>Called after each hit, to read its records from <see cref="PluralHitData"/>.</summary>
        public Action<Projectile_Script>? onTriggerDel;

        public Vector2 firePos;
        public float pushValue;

        /// <summary>For a kind that appears at its target, and so needs no fire position.</summary>
        public static ActiveData ActivateData_Func(
            Character_Script attacker, int damageValue, DamagePrintType damagePrintType = DamagePrintType.NormalHit,
            FieldSearchableType targetType = FieldSearchableType.None, int penetrationNum = 1,
            Action<Projectile_Script>? onTriggerDel = null,
            float pushValue = 0) =>
            ActiveData_Func(attacker, damageValue, Vector2.Zero, damagePrintType, targetType, penetrationNum, onTriggerDel, pushValue);

        /// <summary>Fired from the attacker's fire bone, or from a point around it.</summary>
        public static ActiveData ActiveData_Func(
            Character_Script attacker, int damageValue, DamagePrintType damagePrintType, FieldSearchableType targetType, int penetrationNum,
            Action<Projectile_Script>? onTriggerDel, DisperseData disperseData = default, float pushValue = 0)
        {
            var firePos = attacker.GetBonePos_Func(FireBone);
            if (disperseData.space != 0)
                firePos = firePos.GetCircumferencePos_Func(
                    disperseData.space, disperseData.angle != 0 ? disperseData.angle : Rng.Range(0f, 360f));
            return ActiveData_Func(attacker, damageValue, firePos, damagePrintType, targetType, penetrationNum, onTriggerDel, pushValue);
        }

        public static ActiveData ActiveData_Func(
            Character_Script attacker, int damageValue, Vector2 firePos, DamagePrintType damagePrintType = DamagePrintType.NormalHit,
            FieldSearchableType targetType = FieldSearchableType.None, int penetrationNum = 1,
            Action<Projectile_Script>? onTriggerDel = null,
            float pushValue = 0) => new()
            {
                attackerCharClass = attacker,
                damageValue = damageValue,
                firePos = firePos,
                damagePrintType = damagePrintType,
                targetType = targetType,
                penetrationNum = penetrationNum,
                onTriggerDel = onTriggerDel,
                pushValue = pushValue,
            };
    }
}
