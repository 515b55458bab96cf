/*
 * Collects the parts of a projectile through chained calls and joins them in Build. Each call
 * returns the same draft: some fill the view, the movement or the target search at once, others
 * queue a setting for the Projectile_Script, which does not exist before Build. Order counts:
 * OfMonster comes first, then a picture, then the words that change the picture, and Build comes
 * last and only once.
 */
using static Driftward.Platform.Curve;

namespace Driftward.Content;

/// <summary>A projectile being put together. It holds the words that the projectiles are described in; pictures point up.</summary>
internal sealed class ProjectileDraft(ProjectileType type)
{
    private const float EliteScale = 1.3f;
    private const int ChestOrder = 110, SkyOrder = 600;
    private const string Rise = "rise";

    /// <summary>
    /// The grade pictures are loaded in this order, so a grade's place here is its place in the
    /// array of sprites.
    /// </summary>
    private static readonly string[] Grades = ["normal", "rare", "epic", "legend", "myth"];

    /// <summary>
    /// The middle shoots up first and the sides follow .04 seconds later. The attack event falls at
    /// .1, just when the middle reaches its largest size of 1.15, so that the hit goes with the
    /// breakthrough. Moving one of the two means moving the other.
    /// </summary>
    private static readonly PoseClip RiseClip = new PoseClip(Rise, .75f)
        .Scale("middle", 1, Smooth((0, 0), (.1f, 1.15f), (.2f, 1), (.5f, 1), (.72f, 0)))
        .Scale("sides", 1, Smooth((.04f, 0), (.15f, 1.15f), (.25f, 1), (.45f, 1), (.66f, 0)))
        .Turn("middle", Smooth((.1f, 0), (.25f, 6), (.45f, -5), (.6f, 0)))
        .Fade(PoseClip.Root, Linear((.6f, 1), (.75f, 0)))
        .Emit(.1f, DataBase_Manager.Battle.OnAttackEvent);

    private readonly Node node = new(type.ToString());
    /// <summary>
    /// The defaults are those of a hero's plain shot: one monster, close to the point of impact.
    /// OfMonster, Pierces and Bursts change them in place, and the search joins the node only in
    /// Build.
    /// </summary>
    private readonly Projectile_Target_Script search =
        new() { baseTargetType = FieldSearchableType.Monster, targetNum = 1, hitRange = .35f };
    /// <summary>
    /// These run in the order they were added, so where two set the same field the later one wins.
    /// </summary>
    private readonly List<Action<Projectile_Script>> settings = [];
    private Projectile_View_Script view = null!;
    private Projectile_Movement_Script movement = null!;

    public bool IsElite { get; private set; }

    /// <summary>Turns it against the heroes. This comes first, as the other words go by it.</summary>
    /// <param name="elite">Which of the monster's two shots is the elite's, drawn larger and meaner.</param>
    public ProjectileDraft OfMonster(ProjectileType elite)
    {
        (search.baseTargetType, IsElite) = (FieldSearchableType.Hero, type == elite);
        return this;
    }

    public ProjectileDraft Picture(string art, float width) => Shown(new Projectile_View_Sprite_Script { bodySrder = Body(art, width) });

    /// <summary>
    /// An elite's stinger of width .39 uses the picture "stinger-elite" and is drawn .507 wide. It
    /// reads IsElite at once, so OfMonster has to come before it.
    /// </summary>
    public ProjectileDraft Ranked(string art, float width) => IsElite ? Picture($"{art}-elite", width * EliteScale) : Picture(art, width);

    /// <summary>
    /// The scale is worked out from the normal picture alone, so the pictures of the other grades
    /// should have the same width in pixels.
    /// </summary>
    public ProjectileDraft PictureByGrade(string art, float width) => Shown(new Projectile_View_Sprite_GradeCheck_Script
    {
        bodySrder = Body($"{art}-{Grades[0]}", width),
        spriteArr = Array.ConvertAll(Grades, grade => Sprite.Get($"projectiles/{art}-{grade}")),
    });

    /// <summary>
    /// The emitter sits on the picture's node and moves with it, while the bits it has let go stay
    /// behind.
    /// </summary>
    public ProjectileDraft Trail(string art, float size, Color color) => Backed(view.Node.Add(EffectArt.Trail(art, size, color)));

    public ProjectileDraft Glow(Color color, float width)
    {
        var glow = EffectArt.Draw(view.Node, "effects/glow", width);
        glow.Color = color;
        return Backed(glow);
    }

    public ProjectileDraft Followed(EffectType effect) => With(shot => shot.baseAttachedEffectClass = effect);

    /// <summary>Flies straight and hits the first enemy in its way. Only the heroes' shots home in.</summary>
    /// <param name="spin">Degrees a second; without it the picture points at the aim.</param>
    public ProjectileDraft Flies(float speed, float spin = 0, float girth = .2f) =>
        Touches(girth).Moved(new Projectile_Movement_Strait_Script
        {
            moveSpeed = speed, rotationSpeed = spin, isLookAt = spin == 0, isGuided = search.baseTargetType == FieldSearchableType.Monster,
        });

    /// <summary>Hits only on its way: whoever stands where the flight ends has been met already.</summary>
    public ProjectileDraft Pierces()
    {
        (search.isRangeDeal, search.targetNum) = (true, 0);
        return this;
    }

    public ProjectileDraft Returns(float speed)
    {
        // Only the picture's node spins; the projectile's own node, with its collider and
        // movement, does not turn with it.
        view.Node.Add(new Rotate_Script { rotateSpeed = 1200 });
        return Pierces().Touches(.8f).Moved(new Projectile_Movement_Boomerang_Script { moveSpeed = speed, isGuidedShooter = true });
    }

    /// <summary>
    /// Call this after the picture, as Shown would set the layer back to 110. It adds no trigger
    /// for touching on the way, so a Bursts gives the landing its reach.
    /// </summary>
    public ProjectileDraft Drops()
    {
        (view.layerOffset, search.groundSlant) = (SkyOrder, Warnings.CircleSlant);
        view.Node.Offset = new(0, .35f);
        view.Node.Add(new Rotate_Script { rotateSpeed = 160 });
        return Moved(new Projectile_Movement_Drop_Script { dropHeight = 5.5f, dropTime = .75f, hittedPos = BoneType.None });
    }

    /// <summary>A figure that shoots out of the ground under its target.</summary>
    public ProjectileDraft Rises(string figure)
    {
        var body = node.AddChild("View");
        view = body.Add(new Projectile_View_Skeleton_Script
        {
            skeletonAnimation = EffectArt.Rig(body, $"projectiles/{figure}", IsElite, IsElite ? 2.6f : 2, RiseClip),
            playAniNameArr = [Rise],
            layerOffset = 10,
        });
        search.groundSlant = Warnings.CircleSlant;
        return Bursts(IsElite ? 1.2f : 1, EffectType.None)
            .Moved(new Projectile_Movement_Spawn_Script { spawnDelayTime = .6f, hittedPos = BoneType.None });
    }

    /// <summary>
    /// The picture points up, and a turn of 160 degrees aims it along (-.34, -.94). That is the
    /// line of the fall from (3.6, 10.4) to (0, .5), so the angle and the two curves must change
    /// together.
    /// </summary>
    public ProjectileDraft Meteor()
    {
        const float fall = .6f;
        Picture("meteor", 2.2f).Glow(Hues.Ember, 4).Trail("flame", 1, Hues.White);
        (view.layerOffset, view.Node.LocalRotation, search.groundSlant) = (2 * SkyOrder, 160, Cel.Slant);
        // The movement is made before the clip, because the end of the clip calls its landing
        // method; the fall itself is drawn by the clip alone.
        var meteor = new Projectile_Movement_Meteor { anim = node.Add(new ClipPlayer()), delayTime = .15f, hittedPos = BoneType.None };
        meteor.anim.Add(new Clip("Fall", fall)
            .Move(view.Node, Linear((0, 3.6f), (fall, 0)), Linear((0, 10.4f), (fall, .5f)))
            .Fade(view.Node, Linear((0, 0), (.1f, 1)))
            .OnEnd(meteor.CallAni_Landing_Func));
        return Moved(meteor);
    }

    /// <summary>Hits everybody within a radius of where it ends.</summary>
    public ProjectileDraft Bursts(float radius, EffectType effect)
    {
        (search.isRangeDeal, search.targetNum, search.hitRange) = (true, Projectile_Target_Script.HitColArrMaxNum, radius);
        return With(shot => shot.baseTriggerEffectClass = effect);
    }

    public ProjectileDraft Thuds(SoundDataTable.SfxType sound, CameraSystem_Manager.ShakeType shake) =>
        With(shot => (shot.baseTriggerSfx, shot.arriveShakeType) = (sound, shake));

    /// <summary>
    /// The slot is filled with an array of one, so a second call would replace the first status.
    /// </summary>
    public ProjectileDraft Carries(SkillData_FDW_Projectile_Abnormal status) =>
        With(shot => shot.abnormalSkillDataClassArr = [node.Add(status)]);

    /// <summary>
    /// A picture and a movement must have been chosen by now, since both are handed over as they
    /// are.
    /// </summary>
    public Node Build()
    {
        var shot = node.Add(
            new Projectile_Script { projectileType = type, movementClass = movement, targetClass = node.Add(search), viewClass = view });
        settings.ForEach(set => set(shot));
        return node;
    }

    private SpriteView Body(string art, float width) => EffectArt.Draw(node.AddChild("View"), $"projectiles/{art}", width);

    private ProjectileDraft Shown(Projectile_View_Sprite_Script sprite)
    {
        // The view script goes on the picture's own node, so that view.Node is what the later
        // words turn, shift and decorate.
        view = sprite.bodySrder.Node.Add(sprite);
        view.layerOffset = ChestOrder;
        return this;
    }

    /// <summary>
    /// Works only on a view made by Shown, so Trail and Glow can follow a picture but not Rises,
    /// whose view is a skeleton.
    /// </summary>
    private ProjectileDraft Backed(Visual backing)
    {
        var sprite = (Projectile_View_Sprite_Script)view;
        sprite.backingArr = [.. sprite.backingArr, backing];
        return this;
    }

    /// <summary>
    /// Use one movement for each draft: an earlier one would stay on the node although the
    /// projectile follows the later.
    /// </summary>
    private ProjectileDraft Moved(Projectile_Movement_Script by)
    {
        movement = node.Add(by);
        return this;
    }

    /// <summary>
    /// This radius decides when the shot makes contact, not whom it hurts. Horus_SmallExplosion
    /// touches at .2 and then hits within the 1.5 of its Bursts.
    /// </summary>
    private ProjectileDraft Touches(float radius) => With(shot => shot.triggerClass = node.Add(new Projectile_TriggerControl_Script
    {
        triggerClass = node.Add(new Trigger_FieldSearchable_Script { col = node.Add(new CircleCollider { Radius = radius }) }),
    }));

    private ProjectileDraft With(Action<Projectile_Script> setting)
    {
        settings.Add(setting);
        return this;
    }
}
