/*
 * Answers the rule questions of a battle from authored fields and a few constants: elements,
 * defence, the party buff, bone names, and the colours of HP bars and status effects. Init_Func
 * has to run once the constants are loaded, since it caches the defence constant, the elemental
 * damage rate and the tints by status. The methods that compare two elements rest on the single
 * switch in GetSuperiorityElementalType_Func. For the party buff, TryGetPartyBuff_Func finds a
 * grade and GetPartyBuffValue_Func turns it into a value.
 */
using static Driftward.Game.GameDataKeys;

namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The element triangle, defence, the party buff and the tuning of battles. Times are seconds.</summary>
    public sealed class Battle
    {
        public const string OnAttackEvent = "OnAttackEvent";
        public const float CharSearchRange = 20;
        public const float ShadowRevisionValueByCharHeight = 10;

        /// <summary>
        /// TryGetPartyBuff_Func counts only these. None is left out, so heroes without an element
        /// never form a group.
        /// </summary>
        public static readonly ElementalType[] GetAllElementalTypeArr = [ElementalType.Fire, ElementalType.Ice, ElementalType.Grass];

        /// <summary>
        /// Both bone dictionaries are built from this array, so a repeated name or type would make
        /// ToDictionary throw. It must stay above them, because static initialisers run in the
        /// order of the text.
        /// </summary>
        public static readonly BaseBoneData[] BaseBoneDataArr =
            [new("Fire_Pos", BoneType.FirePos), new("Overhead_Pos", BoneType.Overhead), new("Hitted_Pos", BoneType.Hitted)];

        /// <summary>
        /// The index is the buff grade, and the length caps the grade in TryGetPartyBuff_Func.
        /// </summary>
        private static readonly string[] PartyBuffKeys = [Define_PARTYBURF_COUNT2, Define_PARTYBURF_COUNT3, Define_PARTYBURF_COUNT4];

        public required float battleAngle;

        /// <summary>The push of a hit that brings none of its own.</summary>
        public required float knockBackValue;

        public required float submitRange, submitInterval;
        public required float charLookDirSwitchMinInterval, heroTargetSearchDelay;
        public required float normalStageTime, infiniteTowerTime;
        public float timeScale_1 = 1, timeScale_2 = 1.6f;
        public required int charFlipFrame;
        public required float charFlipValue;
        public required float damagedColorDeepPer, damageColorTime;
        public float whiteTime = 0.5f;
        public required float characterMaxFieldHeight, shadowDefaultAlphaValue, shadowFadeTime;

        /// <summary>How long a character's HP bar stays, and how long it then takes to fade.</summary>
        public required float lastTime, fadeTime;

        /// <summary>In ascending order of <see cref="FieldCharHpBarColorData.hpRate"/>.</summary>
        public required FieldCharHpBarColorData[] fieldCharHpBarColorDataArr;

        public required Color heroManaGagueChargingColor, heroManaGaguePreparedColor;
        public required float chapBossSpawnLandingSpeed;

        /// <summary>The share of its full HP that a hit must take to stop, flinch or push a character.</summary>
        public required float damageInteractionMinValue;

        /// <summary>
        /// Init_Func indexes this by status. If a status occurs twice, the first entry wins, and
        /// later changes to the array go unseen.
        /// </summary>
        public required AbnormalColorData[] abnormalColorDataArr;
        public required float scareCrowRadius;
        public CameraSystem_Manager.ShakeType activeSkillShakeType = CameraSystem_Manager.ShakeType.Small;

        // Nothing reads these. LOBBY_REVIVALTIME times a revival.
        public Color damageColor;
        public float reviveHeroInterval, spawnRadius = 0.5f;

        private Dictionary<AbnormalType, AbnormalColorData> abnormalColorDataDic = [];
        /// <summary>
        /// The defence at which half the damage is taken away. With 100 here, a defence of 100
        /// gives 100 / 200 = 0.5 and one of 300 gives 0.75, so the share nears 1 without reaching
        /// it. Until Init_Func sets it, it is 0 and any positive defence would give a share of 1.
        /// </summary>
        private float defenceRevision;

        public enum ElementalCorrelationType { None = 0, Inferiority = 1, Eqaulity = 2, Superiority = 3 }

        public static Dictionary<string, BoneType> BoneNameDic { get; } =
            BaseBoneDataArr.ToDictionary(bone => bone.boneName, bone => bone.boneType);

        public static Dictionary<BoneType, string> BoneTypeDic { get; } =
            BaseBoneDataArr.ToDictionary(bone => bone.boneType, bone => bone.boneName);

        /// <summary>
        /// The initial value lasts only until Init_Func replaces it with the constant.
        /// </summary>
        public float SuperiorityDmg { get; private set; } = 1.25f;

        /// <summary>
        /// The name has to match exactly, including case. On failure boneType is None.
        /// </summary>
        public static bool TryGetBoneType_Func(string boneName, out BoneType boneType) => BoneNameDic.TryGetValue(boneName, out boneType);

        /// <summary>
        /// Names outside BaseBoneDataArr are skipped, so asking for None or Bow, which have no
        /// entry there, gives false.
        /// </summary>
        public static bool CheckHaveBone_Func(IEnumerable<string> boneNames, BoneType checkBoneType) =>
            boneNames.Any(name => TryGetBoneType_Func(name, out var boneType) && boneType == checkBoneType);

        public void Init_Func()
        {
            abnormalColorDataDic = abnormalColorDataArr.IndexBy(tint => tint.abnormalType);
            defenceRevision = Tuning.Value(Define_DEFENCE_REVISION);
            SuperiorityDmg = Tuning.Value(Define_ELEMENTAL_DMGRATE);
        }

        /// <summary>The share of damage that a defence takes away.</summary>
        public float GetDefRate_Func(float totalDef) => totalDef / (defenceRevision + totalDef);

        /// <summary>
        /// The product is truncated: at a rate of 1.25, 101 becomes 126 and 1 stays 1. Attacking
        /// with the weaker element costs nothing, as the damage then passes unchanged.
        /// </summary>
        public int GetSuperiorityDmg_Func(ElementalType attackType, int dmg, ElementalType defenceType) =>
            CheckSuperiorityElemental_Func(attackType, defenceType) ? (int)(SuperiorityDmg * dmg) : dmg;

        /// <summary>
        /// An attacker without an element beats None according to the switch, so without the first
        /// test None against None would count as superior.
        /// </summary>
        public bool CheckSuperiorityElemental_Func(ElementalType attackType, ElementalType defenceType) =>
            defenceType != ElementalType.None && GetSuperiorityElementalType_Func(attackType) == defenceType;

        /// <summary>The element that this one beats.</summary>
        public ElementalType GetSuperiorityElementalType_Func(ElementalType checkType) => checkType switch
        {
            ElementalType.Fire => ElementalType.Grass,
            ElementalType.Grass => ElementalType.Ice,
            ElementalType.Ice => ElementalType.Fire,
            _ => ElementalType.None,
        };

        /// <summary>The element that this one loses to.</summary>
        public ElementalType GetInferiorityElementalType_Func(ElementalType checkType) =>
            GetSuperiorityElementalType_Func(GetSuperiorityElementalType_Func(checkType));

        public void CheckElementalCorrelation_Func(
            ElementalType checkType, out ElementalType superiorityType, out ElementalType inferiorityType)
        {
            superiorityType = GetSuperiorityElementalType_Func(checkType);
            // In a ring of three, two steps forward equal one step back: Fire beats Grass, Grass
            // beats Ice, and Ice is what beats Fire. A fourth element in the ring would break this
            // shortcut. None yields None.
            inferiorityType = GetInferiorityElementalType_Func(checkType);
        }

        /// <summary>
        /// Asks the same question from both sides. Ice against Fire is Superiority, Fire against
        /// Ice is Inferiority, and equal elements or None on either side fall through to the last
        /// case.
        /// </summary>
        public ElementalCorrelationType GetElementalCorrelationType_Func(ElementalType checkType, ElementalType targetType) =>
            CheckSuperiorityElemental_Func(checkType, targetType) ? ElementalCorrelationType.Superiority
            : CheckSuperiorityElemental_Func(targetType, checkType) ? ElementalCorrelationType.Inferiority
            : ElementalCorrelationType.Eqaulity;

        /// <param name="buffGrade">0, 1 or 2 for two, three or four heroes of one element; otherwise -1.</param>
        public bool TryGetPartyBuff_Func(out int buffGrade, params ElementalType[] elementalTypeArr)
        {
            // The size of the largest group of one element. It is 0 for an empty party, and two
            // pairs count as 2, not as two buffs.
            var mostAlike = GetAllElementalTypeArr.Max(element => elementalTypeArr.Count(member => member == element));
            // One alike gives -1, three give 1, and five would be held at 2, the last key.
            buffGrade = Math.Clamp(mostAlike - 2, -1, PartyBuffKeys.Length - 1);
            return buffGrade >= 0;
        }

        /// <summary>
        /// A grade outside the keys, such as the -1 of a party without a buff, finds no key and
        /// gives 0 instead of throwing.
        /// </summary>
        public float GetPartyBuffValue_Func(int buffGrade) =>
            PartyBuffKeys.ElementAtOrDefault(buffGrade) is { } key ? Tuning.Value(key) : 0;

        /// <summary>
        /// On false, data holds only default values, so its colour must not be applied.
        /// </summary>
        public bool TryAbnormalColor_Func(AbnormalType abnormalType, out AbnormalColorData data) =>
            abnormalColorDataDic.TryGetValue(abnormalType, out data);

        public Color GetFieldCharHpBarColor_Func(float hpRate)
        {
            foreach (var step in fieldCharHpBarColorDataArr)
            {
                // The first bound that is not below the rate wins, which is why the array has to
                // ascend. With bounds 0.3, 0.6 and 1, a rate of 0.3 takes the first colour and
                // 0.31 the second.
                if (step.hpRate >= hpRate)
                    return step.hpColor;
            }

            // Reached when the array is empty or the rate lies above the last bound.
            return Color.Black;
        }

        public readonly record struct BaseBoneData(string boneName, BoneType boneType);

        /// <summary>The colour of an HP bar up to a share of full HP.</summary>
        public readonly record struct FieldCharHpBarColorData(float hpRate, Color hpColor);

        /// <summary>The tint of a status effect. A higher layer covers a lower one.</summary>
        public readonly record struct AbnormalColorData(AbnormalType abnormalType, int layerID, Color color);
    }
}
