/*
 * Gathers the pieces of one visual effect through chained calls and turns them into a node. Show,
 * Spray and Figure each make a child node with an element on it, which Add gives a sorting offset
 * and puts on the list; Build wraps that list in an effect script. Lasting and InTheAir act on
 * pieces added after them, so they belong at the front of a chain. Follows, Worn, EndsAfter and
 * Sound are read in Build and may stand anywhere before it. A draft owns its nodes, so it is built
 * once.
 */
namespace Driftward.Content;

/// <summary>A visual effect being put together out of pictures and particles. Later pieces are drawn over earlier ones.</summary>
internal sealed partial class EffectDraft(EffectType type)
{
    private const int BehindOrder = -30, FrontOrder = 20;

    /// <summary>
    /// Pieces on the ground or rooted in it hang on node, the others on body, which the effect
    /// script receives as bodyTrf.
    /// </summary>
    private readonly Node node = new(type.ToString()), body = new("Body");
    private readonly List<Effect_Element_Script> elements = [];
    private BoneType bone;
    private bool follows, fits, turns, isLasting;
    private int lift;
    /// <summary>
    /// Null unless EndsAfter was called. Once set, it outranks isLasting when Build picks the
    /// script.
    /// </summary>
    private float? seconds;
    private SoundDataTable.SfxType sound;

    public EffectType Type => type;

    /// <summary>Goes along with its target, at a bone or at the feet.</summary>
    public EffectDraft Follows(BoneType at = BoneType.None)
    {
        (follows, bone) = (true, at);
        return this;
    }

    /// <summary>Goes along with a character, at that character's size.</summary>
    public EffectDraft Worn(BoneType at = BoneType.None)
    {
        fits = true;
        return Follows(at);
    }

    /// <summary>Goes along with a projectile and points the same way.</summary>
    public EffectDraft Streams()
    {
        turns = true;
        // Follows without an argument also resets the bone to None.
        return Follows().InTheAir(60).Lasting();
    }

    /// <summary>For an effect played at a point above the ground, which would otherwise sort behind whoever stands under it.</summary>
    public EffectDraft InTheAir(int order = 250)
    {
        lift = order;
        return this;
    }

    /// <summary>The pieces after this loop until the effect is ended.</summary>
    public EffectDraft Lasting()
    {
        isLasting = true;
        return this;
    }

    public EffectDraft EndsAfter(float time)
    {
        seconds = time;
        return this;
    }

    public EffectDraft Sound(SoundDataTable.SfxType sfx)
    {
        sound = sfx;
        return this;
    }

    public EffectDraft Show(Cel cel)
    {
        var holder = (cel.IsRooted || cel.Lies == Cel.Depth.OnGround ? node : body).AddChild(cel.Art);
        // The slant needs a node between holder and picture. Pose rewrites the picture's own scale
        // all the time and would wipe it out, and a picture that turns inside the flattened plane
        // still looks as if it lay on the ground.
        var plane = holder.AddChild("Plane");
        var sprite = EffectArt.Draw(plane.AddChild("Cel"), $"effects/{cel.Art}", cel.Width);
        sprite.Color = cel.Tint;
        if (cel.Lies == Cel.Depth.OnGround)
            (sprite.Layer, plane.LocalScale) = (DrawLayer.Decal, new(1, Cel.Slant));

        var player = holder.Add(new ClipPlayer());
        return Add(holder, isLasting ? Looped(cel, sprite, player) : Once(cel, sprite, player), cel.Lies == Cel.Depth.Behind);
    }

    /// <summary>
    /// Changes the emitter it is given when the effect is lasting, so each call needs a fresh one.
    /// </summary>
    public EffectDraft Spray(ParticleEmitter particles, float y = 0, bool isBehind = false)
    {
        var holder = body.AddChild(particles.Sprite.Name, 0, y);
        // The right side is read before anything is assigned, so the old burst still counts: a
        // burst of 12 with no rate becomes 12 a second.
        if (isLasting)
            (particles.Loop, particles.Rate, particles.Burst, particles.Duration) = (true, particles.Rate + particles.Burst, 0, 0);
        return Add(holder, new Effect_Element_ParticleSystem_Script { ps = holder.Add(particles) }, isBehind);
    }

    public EffectDraft Figure(string figure, float size, PoseClip clip)
    {
        var holder = body.AddChild(figure);
        var rig = EffectArt.Rig(holder, $"effects/{figure}", isElite: false, size, clip);
        return Add(holder, new Effect_Element_Skeleton { skeletonAnimation = rig, effectAniName = clip.Name }, isBehind: false);
    }

    public Node Build()
    {
        node.AddChild(body);
        Effect_Element_Script[] pieces = [.. elements];
        // The order of the arms matters: a set time wins first, then a draft that isn't lasting
        // plays once, and what remains lasts until it is ended.
        Effect_Script effect = (isLasting, seconds) switch
        {
            (_, { } time) => new Effect_Timer_Script { effectType = type, elementClassArr = pieces, bodyTrf = body, baseTime = time },
            (false, _) => new Effect_OneShot_Script { effectType = type, elementClassArr = pieces, bodyTrf = body },
            _ => new Effect_WaitCall_Script { effectType = type, elementClassArr = pieces, bodyTrf = body },
        };
        (effect.boneType, effect.isFollowPos, effect.isFollowRot) = (bone, follows, turns);
        (effect.isFitToBody, effect.sfxType) = (fits, sound);
        return node.Add(effect).Node;
    }

    /// <summary>
    /// The clip lasts delay plus seconds. With a delay of .08 and .42 seconds, time .29 gives t =
    /// .5. Until the delay is over t is negative, and the picture is shown from that moment on. The
    /// end of the clip reports the element as done.
    /// </summary>
    private static Effect_Element_Animation_Script Once(Cel cel, SpriteView sprite, ClipPlayer player)
    {
        var element = new Effect_Element_Animation_Script { anim = player, spriteRendererArr = [sprite] };
        player.Add(new Clip("Play", cel.Delay + cel.Seconds)
            .Drive(time => Pose(cel, sprite.Node, (time - cel.Delay) / cel.Seconds, cel.Opacity ?? Cel.FadeOut))
            .Show(sprite.Node, cel.Delay)
            .OnEnd(element.CallAni_Done_Func));
        return element;
    }

    /// <summary>Grows out of nothing, then loops, starting the cel's delay into the loop.</summary>
    private static Effect_Element_Animator_Script Looped(Cel cel, SpriteView sprite, ClipPlayer player)
    {
        // A loop defaults to full opacity, since FadeOut would make it blink out on each round.
        var opacity = cel.Opacity ?? 1;
        var loop = new Clip("Loop", cel.Seconds) { Loop = true }.Drive(time => Pose(cel, sprite.Node, time / cel.Seconds, opacity));
        // The loop's pose is held at the delay while the holder grows, and the loop then starts
        // from that same time, so nothing jumps. Growth goes on the holder because Pose owns the
        // picture's scale.
        player.Add(new Clip("Appear", .18f)
            .Drive(_ => loop.Pose(cel.Delay))
            .Scale(player.Node, Curve.Smooth((0, .3f), (.12f, 1.1f), (.18f, 1)))
            .OnEnd(() => player.Play(loop, from: cel.Delay)));
        player.Add(loop);
        return new Effect_Element_Animator_Script { anim = player, spriteRendererArr = [sprite] };
    }

    /// <summary>
    /// Size scales both directions and Stretch the height on top: .5 and 2 give a width of .5 and a
    /// height of 1.
    /// </summary>
    private static void Pose(Cel cel, Node picture, float t, Curve opacity)
    {
        picture.Offset = new Vector2(cel.X.At(t), cel.Y.At(t));
        picture.LocalScale = cel.Size.At(t) * new Vector2(1, cel.Stretch.At(t));
        picture.LocalRotation = cel.Turn.At(t);
        picture.Opacity = opacity.At(t);
    }

    private EffectDraft Add(Node holder, Effect_Element_Script element, bool isBehind)
    {
        // Counts up so that later pieces lie over earlier ones. The third piece gets -28 behind
        // and 22 in front, or 222 and 272 after InTheAir's 250. Front and behind stay apart as
        // long as an effect has no more than 50 pieces.
        element.sortingLayerOffset = lift + (isBehind ? BehindOrder : FrontOrder) + elements.Count;
        elements.Add(holder.Add(element));
        return this;
    }
}
