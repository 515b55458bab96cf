/*
 * Assembles the node of a summoned unit from its type. Build creates the node and picks a builder,
 * which hangs the view and the spawn behaviour on it and returns a configured unit that is not yet
 * on the node. Build then derives the parenting flag and adds the unit last. Scarecrow, fire
 * spirit and snow man get a skeleton view through Rigged, while the shield is a single sprite
 * moved by three clips, whose callbacks tell the view when spawning and deactivation are done.
 */
using static Driftward.Game.Abnormal_Summon_Script;
using ShakeType = Driftward.Game.CameraSystem_Manager.ShakeType;

namespace Driftward.Content;

/// <summary>The summoned units.</summary>
public static class Summons
{
    /// <summary>
    /// Joins the spawn clip's landing event to the entry in the view's effectDataArr, so both must
    /// use the same name.
    /// </summary>
    private const string Landing = "Landing";

    /// <summary>
    /// Throws ArgumentOutOfRangeException for None, and a value without an arm fails in the switch
    /// too, so a new summon type needs an arm here.
    /// </summary>
    public static Node Build(SummonType type)
    {
        var node = new Node(type.ToString());
        Abnormal_Summon_Script unit = type switch
        {
            SummonType.Shield_Normal or SummonType.Shield_Elite => Shield(node, type),
            SummonType.ScareCrow_Normal or SummonType.ScareCrow_Elite => ScareCrow(node, type),
            SummonType.FireSpirit_Normal or SummonType.FireSpirit_Elite => FireSpirit(node, type),
            SummonType.SnowMan => SnowMan(node),
            SummonType.None => throw new ArgumentOutOfRangeException(nameof(type)),
        };
        // Only a unit that floats goes along with its summoner.
        unit.isSetParentTargetChar = unit.idleClass is not null;
        // Adding comes last, so the unit has its parts, effects and flag by the time the node
        // receives it.
        return node.Add(unit).Node;
    }

    private static Abnormal_Summon_Shield Shield(Node node, SummonType type)
    {
        var isElite = type == SummonType.Shield_Elite;
        var (view, spawn) = (PlantedShield(node, isElite), Spawn(node));
        Abnormal_Summon_Shield shield = isElite
            ? new Abnormal_Summon_EliteShield_Script { summonType = type, viewClass = view, spawnClass = spawn }
            : new Abnormal_Summon_Shield { summonType = type, viewClass = view, spawnClass = spawn };
        // Both shields get the DamageShare function, and the elite one carries ReflectDmg as well.
        shield.functionClassArr = isElite
            ? Statuses.Functions(node, new Abnormal_Function_DamageShare_Script(), new Abnormal_Function_ReflectDmg_Script())
            : Statuses.Functions(node, new Abnormal_Function_DamageShare_Script());
        (shield.isConsiderIdenticalState, shield.spawnDoneShakeType) = (true, ShakeType.Medium);
        shield.endEffectClass = EffectType.Abnormal_Frozen_Off;
        return shield;
    }

    /// <summary>
    /// The collider's circle is centred at .55 with a radius of .6, so it spans heights from -.05
    /// to 1.15 and takes in the node's own position. Change one of the two numbers alone and the
    /// feet may fall outside it.
    /// </summary>
    private static Abnormal_Summon_ScareCrow ScareCrow(Node node, SummonType type)
    {
        var isElite = type == SummonType.ScareCrow_Elite;
        // It reaches down to the feet, which is where shots at a unit are aimed.
        node.Add(new CircleCollider { Radius = .6f, Offset = new(0, .55f), Layer = DataBase_Manager.Field.LayerMask_FieldSearchable });
        CharacterTemplates.Feet(node);
        Shadow(node, 1.1f);
        var (view, spawn) = (Rigged(node, "scarecrow", isElite, 2.5f, SummonClips.ScareCrow), Spawn(node));
        Abnormal_Summon_ScareCrow crow = isElite
            ? new Abnormal_Summon_EliteScareCrow { summonType = type, viewClass = view, spawnClass = spawn }
            : new Abnormal_Summon_ScareCrow { summonType = type, viewClass = view, spawnClass = spawn };
        // Both grades land alike but end differently: the elite one goes off with Frigg_Bomb and a
        // small shake, the normal one repeats its landing effect without a shake.
        crow.spawnEffectClass = EffectType.Landing_Medium;
        (crow.endEffectClass, crow.deactiveShakeType) =
            isElite ? (EffectType.Frigg_Bomb, ShakeType.Small) : (EffectType.Landing_Medium, ShakeType.None);
        return crow;
    }

    private static Abnormal_Summon_FireSprit_Script FireSpirit(Node node, SummonType type)
    {
        var isElite = type == SummonType.FireSpirit_Elite;
        var (view, spawn) = (Rigged(node, "fire-spirit", isElite, 1.55f, SummonClips.FireSpirit), Spawn(node));
        // It hovers at its summoner's shoulder, and would otherwise sort far behind.
        view.layerOffset = 180;
        Abnormal_Summon_FireSprit_Script spirit = isElite
            ? new Abnormal_Summon_EliteFireSprit_Script { summonType = type, viewClass = view, spawnClass = spawn }
            : new Abnormal_Summon_FireSprit_Script { summonType = type, viewClass = view, spawnClass = spawn };
        spirit.functionClassArr = Statuses.Functions(node, new Abnormal_Function_ContinuousHeal_FixedValue());
        // This has a second result: Build reads idleClass afterwards and sets
        // isSetParentTargetChar from it.
        spirit.idleClass = node.Add(new Abnormal_Summon_Idle_Floating_Script { floatingRange = .25f, floatingSpeed = .3f });
        spirit.beginEffectClass = EffectType.SpiritHeal;
        spirit.spawnEffectClass = spirit.endEffectClass = EffectType.Abnormal_FireSpirit_Spawn;
        return spirit;
    }

    /// <summary>
    /// There is one grade, so the type is fixed and isElite is false. The attack behaviour names
    /// the projectile, while the moment of the throw is set by the OnAttackEvent in the snow man's
    /// attack clip.
    /// </summary>
    private static Abnormal_Summon_SnowMan SnowMan(Node node)
    {
        Shadow(node, 1.2f);
        return new()
        {
            summonType = SummonType.SnowMan,
            viewClass = Rigged(node, "snow-man", isElite: false, 1.85f, SummonClips.SnowMan),
            spawnClass = Spawn(node),
            attackClass = node.Add(new Abnormal_Summon_Attack_Script { projectileType = ProjectileType.SnowBall }),
            spawnEffectClass = EffectType.Abnormal_Frozen_On,
            endEffectClass = EffectType.Abnormal_Frozen_Off,
        };
    }

    private static Abnormal_Summon_Spawn_Script Spawn(Node node) => node.Add(new Abnormal_Summon_Spawn_Script());

    /// <summary>
    /// The shadow has a child node of its own, so the Decal layer applies to it and not to the
    /// figure.
    /// </summary>
    private static void Shadow(Node node, float width) =>
        EffectArt.Draw(node.AddChild("Shadow"), "effects/shadow", width).Layer = DrawLayer.Decal;

    /// <summary>
    /// Puts the rig, its renderer and the view on one child node, apart from the unit's own node.
    /// The renderer knows its clips by name, so the clips passed in must be named with the
    /// SummonClips constants.
    /// </summary>
    private static Abnormal_Summon_View_Script Rigged(Node node, string figure, bool isElite, float size, PoseClip[] clips)
    {
        var body = node.AddChild("View");
        var renderer = body.Add(new Abnormal_Summon_View_Skeleton
        {
            skeletonAnimation = EffectArt.Rig(body, $"figures/summons/{figure}", isElite, size, clips),
            spawnAniName = SummonClips.Spawn,
            idleAniName = SummonClips.Idle,
            attackAniName = SummonClips.Attack,
            damagedAniName = SummonClips.Damaged,
            deathAniName = SummonClips.Death,
        });
        return body.Add(new Abnormal_Summon_View_Script { viewRendererClass = renderer });
    }

    /// <summary>Falls from the sky, sticks in the ground, rings when struck and sinks away.</summary>
    private static Abnormal_Summon_View_Script PlantedShield(Node node, bool isElite)
    {
        // The second at which the shield touches the ground. The fall ends, the squash begins and
        // both events fire on it, so they stay together when it changes.
        const float lands = .3f;
        var look = node.AddChild("View");
        // The clips move this inner node, so the view node that carries the components stays where
        // it is while the shield falls.
        var body = look.AddChild("Shield");
        var sprite = EffectArt.Draw(body, isElite ? "effects/great-shield-elite" : "effects/great-shield", isElite ? 1.75f : 1.3f);
        // The order is fixed by what refers to what: the view needs the renderer, and the clips
        // below call the view from their events.
        var renderer = look.Add(new Abnormal_Summon_View_Animation { bodyArr = [sprite], anim = look.Add(new ClipPlayer()) });
        var view = look.Add(new Abnormal_Summon_View_Script
        {
            viewRendererClass = renderer,
            effectDataArr = [new(Landing, EffectType.Abnormal_CallShield_Landing)],
        });

        // The fall speeds up, from 7 to 5 in the first .15 s and from 5 to 0 in the next .15 s.
        // SpawnDone is reported on landing, while the squash runs on until .45 s. The constant
        // rotation clears a tilt that the damaged clip may have left.
        renderer.spawnAni = new Clip(SummonClips.Spawn, .45f)
            .Move(body, 0, Curve.Linear((0, 7), (.15f, 5), (lands, 0)))
            .Scale(body, Curve.Smooth((lands, .85f), (.36f, 1.2f), (.45f, 1)), Curve.Smooth((lands, 1.25f), (.36f, .8f), (.45f, 1)))
            .Rotate(body, 0)
            .Fade(body, Curve.Linear((0, 0), (.1f, 1)))
            .Event(lands, () => view.CallAni_Effect_Func(Landing))
            .Event(lands, () => view.CallAni_Func(Abnormal_Summon_View_Script.SpawnDone));
        // The constant scale of 1 clears the landing squash if the shield is struck before that
        // has settled. The tilt dies away over 8, -6, 3 and 0 degrees.
        renderer.damagedAni = new Clip(SummonClips.Damaged, .3f)
            .Scale(body, 1)
            .Rotate(body, Curve.Smooth((0, 0), (.06f, 8), (.14f, -6), (.22f, 3), (.3f, 0)));
        // DeactivateDone is called at the end of the clip, when the shield is 1.25 wide, .6 high
        // and still at .4 opacity.
        renderer.deathAni = new Clip(SummonClips.Death, .3f)
            .Scale(body, Curve.Smooth((0, 1), (.12f, .92f), (.3f, 1.25f)), Curve.Smooth((0, 1), (.12f, 1.1f), (.3f, .6f)))
            .Fade(body, Curve.Linear((.15f, 1), (.3f, .4f)))
            .OnEnd(() => view.CallAni_Func(Abnormal_Summon_View_Script.DeactivateDone));
        return view;
    }
}
