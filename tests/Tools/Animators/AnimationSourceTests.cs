/*
 * Turns animation sources in JSON into rigs, clips and controllers, and checks the movement that
 * results. Files holds the sources by path, and the library gets null for a path that isn't in it.
 * The tests with an Animator write their controller with AnimatorFormat and read it back first, so
 * they cover the stored form too. The others sample curves, read poses or count the keys of face
 * motions directly.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tests.Animation;
using Tests.Support;
using WrenfoldTools.Animators;
using Xunit;

namespace Tests.Animators;

/// <summary>Tests that animation sources (rigs, poses, clips and controllers in JSON) give the described movement.</summary>
public sealed class AnimationSourceTests : EngineTest
{
    /// <summary>
    /// A source and its namesake under "generated/" work together. For Bow the written 0.8 seconds
    /// count and not the generated 9, while the controller gets Tap from one file and Speed, the
    /// transition and the Face layer from the other. The rig Doll builds on Legs, but its own Nod
    /// starts from Squat instead of Stand.
    /// </summary>
    private static readonly Dictionary<string, string> Files = new()
    {
        ["rigs/Legs.json"] = """
            {
              "legs": [["leg", "knee", "foot"]], "lower": ["hips.at"], "soft": { "head": 0.05 },
              "poses": { "Stand": { "armL": [0, 10, 60] }, "Squat": { "from": "Stand", "hips.at": [0.05, -0.12, 0] },
                "Nod": { "from": "Stand", "head": [40, 0, 0] } }
            }
            """,
        ["rigs/Doll.json"] = """
            {
              "like": "Legs",
              "joints": { "body": "body", "hips": "@body/hips", "head": "@hips/head", "leg": "@hips/leg", "knee": "@leg/knee", "foot": "@knee/foot" },
              "rest": { "hips": [0, 0.5, 0], "head": [0, 0.8, 0], "leg": [0, 0.45, 0], "knee": [0, 0.25, 0.01], "foot": [0, 0.05, 0] },
              "poses": { "Nod": { "from": "Squat", "head": [40, 0, 0] } }
            }
            """,
        ["generated/clips/Doll.json"] = """{ "Idle": { "loops": true, "keys": [[0, "Stand"]] }, "Bow": { "seconds": 9 } }""",
        ["clips/Doll.json"] = """{ "Bow": { "seconds": 0.8, "keys": [[0, "Stand"], [0.4, "Nod", "overshoot"], [0.8, "Stand"]], "events": [[0.4, "bow"]] } }""",
        ["generated/controllers/Toys/Doll.json"] = """
            { "rig": "Doll", "parameters": { "Tap": "trigger" }, "layers": [{ "default": "Idle", "states": { "Idle": {}, "Bow": {} } }] }
            """,
        ["controllers/Toys/Doll.json"] = """
            {
              "parameters": { "Speed": "float" },
              "layers": [
                { "go": [{ "to": "Bow", "when": ["Tap", "Speed > 0.5"], "fade": 0 }], "states": { "Bow": { "next": "Idle" } } },
                { "name": "Face", "default": "New State", "states": { "New State": {} } }
              ]
            }
            """,
    };

    private readonly AnimationLibrary _library = new(static file => Files.TryGetValue(file, out var text) ? JObject.Parse(text) : null);

    [Fact]
    public void AnimationLibraryBuildsAControllerThatMovesJointsAndKeepsFeetOnTheGround()
    {
        var doll = new SceneObject("Doll");
        RigObjects.AddTo(doll, _library.Rig("Doll"));
        var events = doll.Add<EventListener>().Events;
        var animator = doll.Add<Animator>();
        animator.Controller = AnimatorFormat.ReadController("Toys/Doll", AnimatorFormat.Write(_library.Controller("Toys/Doll")));
        // The transition to Bow needs both the trigger and a Speed above 0.5. Its fade is 0, so a
        // single step is enough to arrive there.
        animator.SetFloat("Speed", 1);
        animator.SetTrigger("Tap");
        Host.Step(0.01f);
        Assert.True(animator.State().Is("Bow"));

        // Starts above the hips' rest height of 0.5, so that the first step replaces it. Nod
        // includes the Squat, which lowers the hips by 0.12 to 0.38; the upper limit below is just
        // under that.
        var lowestHips = 1f;
        var deepestNod = 0f;
        // 45 steps of 0.02 seconds after the first 0.01 make 0.91, which is past the end of Bow at
        // 0.8, so the animator is heading for Idle afterwards.
        for (var i = 0; i < 45; i++)
        {
            Host.Step(0.02f);
            lowestHips = MathF.Min(lowestHips, doll.Find("body/hips")!.Transform.Position.Y);
            deepestNod = MathF.Max(deepestNod, -doll.Find("body/hips/head")!.Transform.Forward.Y);
            // The foot has to stay within 5 millimetres of its rest position, in units of a metre,
            // while the hips above it sink. The leg must bend to allow this.
            Assert.InRange(Vector3.Distance(doll.Find("body/hips/leg/knee/foot")!.Transform.Position, new Vector3(0, 0.05f, 0)), 0, 0.005f);
        }

        // The movement goes a little further than the pose, because the key is reached with "overshoot".
        Assert.InRange(lowestHips, 0.34f, 0.379f);
        // A nod of 40 degrees lowers the forward vector by the sine of 40 degrees, about 0.64. The
        // lower limit of 0.66 is therefore reached only with the overshoot.
        Assert.InRange(deepestNod, 0.66f, 0.85f);
        Assert.Equal(["bow"], events);
        Assert.Equal(2, animator.LayerCount);
        Assert.True(animator.Target().Is("Idle"));
    }

    [Fact]
    public void SpriteTracksSwitchSpritesWithoutBlending()
    {
        var sprites = new[] { "Rest", "Left", "Right" }
            .Select(static name => new Sprite(new Texture(1, 1), new Rect(0, 0, 1, 1), Vector2.Zero, 1) { Name = name })
            .ToArray();
        // The clips name their sprites by these paths, so the sprites must be in the content pack.
        foreach (var sprite in sprites)
            ContentPack.Put("Pictures/" + sprite.Name, sprite);
        static AnimationClip Clip(string name, string keys) =>
            ClipCompiler.Compile(name, JObject.Parse($$"""{ "seconds": 1, "loops": true, "tracks": { "": { "sprite": {{keys}} } } }"""), null);
        var states = new[]
        {
            Clip("Run", """[[0, "Pictures/Left"], [0.5, "Pictures/Right"]]"""),
            Clip("Stay", """[[0, "Pictures/Left"]]"""),
            new AnimationClip("Idle"),
        };
        // The renderer shows "Rest" before the animator starts. That sprite has to come back when
        // a state doesn't animate it.
        var renderer = new SceneObject("sheep").Add<SpriteRenderer>();
        renderer.Sprite = sprites[0];
        var animator = renderer.SceneObject.Add<Animator>();
        var layer = new AnimatorLayer("Base", [.. states.Select(static clip => new AnimatorState(clip.Name, new AnimatorMotion(clip)))], "Run");
        animator.Controller = AnimatorFormat.ReadController("Sheep", AnimatorFormat.Write(new AnimatorAsset("Sheep", [layer])));

        // The steps end at 0.2, 0.4 and 0.6 seconds, and the key at 0.5 switches to the right
        // sprite in the third.
        Assert.Equal(["Left", "Left", "Right"], Steps(3, 0.2f));
        // After one step 0.2 of the fade's 0.5 seconds are over, and Run, now at 0.8 seconds,
        // still shows its sprite. The next steps show the one of Stay.
        animator.FadeSeconds("Stay", 0, 0.5f);
        Assert.Equal(["Right", "Left", "Left"], Steps(3, 0.2f));
        // The clip Idle has no tracks, so the renderer returns to its first sprite.
        animator.Play("Idle");
        Assert.Equal(["Rest"], Steps(1, 0.2f));

        // Advances the host and notes the sprite after each step. Time runs on from one call to
        // the next.
        string[] Steps(int count, float seconds) => [.. Enumerable.Range(0, count).Select(_ =>
        {
            Host.Step(seconds);
            return renderer.Sprite!.Name;
        })];
    }

    /// <summary>
    /// The numbers are the lowest value, the value at a quarter of the time, and the highest.
    /// Without a named easing the quarter gives 0.16, which agrees with 3t² - 2t³ = 0.1875 -
    /// 0.0313. With "step" the curve stays at 0 until the key itself.
    /// </summary>
    [Theory]
    [InlineData("", 0, 0.16f, 1)]
    [InlineData("straight", 0, 0.25f, 1)]
    [InlineData("step", 0, 0, 1)]
    [InlineData("overshoot", 0, 0.41f, 1.14f)]
    [InlineData("anticipate", -0.14f, -0.14f, 1)]
    [InlineData("anticipate overshoot", -0.14f, -0.14f, 1.14f)]
    public void ClipKeyEasingShapesTheCurve(string easing, float least, float quarter, float most)
    {
        // An easing belongs to the key that the curve moves towards, so it is given to the second
        // one.
        var path = new KeyframeCurve([new Keyframe(0, Vector4.Zero), new Keyframe(1, Vector4.One, ClipCompiler.ReadEasing(easing))]);
        // 1001 samples include both ends and put the quarter exactly at index 250.
        var values = Enumerable.Range(0, 1001).Select(i => path.At(i / 1000f).X).ToArray();
        Assert.Equal(least, MathF.Round(values.Min(), 2));
        Assert.Equal(quarter, MathF.Round(values[250], 2));
        Assert.Equal(most, MathF.Round(values.Max(), 2));
        // The ends are compared without rounding: an easing may leave the range on the way, but
        // must start and arrive exactly.
        Assert.Equal(0, values[0]);
        Assert.Equal(1, values[^1]);
    }

    [Fact]
    public void AnimationLoopReturnsToItsFirstKeyWithThatKeysEasing()
    {
        // The period is 2 and the last key is at 1, so the curve spends the second half returning
        // from 0 to 1. It uses the easing of the key it returns to, and rises to 1.14 on the way.
        var path = new KeyframeCurve([new Keyframe(0, Vector4.One, KeyEasing.Overshoot), new Keyframe(1, Vector4.Zero)], period: 2);
        var values = Enumerable.Range(0, 2001).Select(i => path.At(i / 1000f).X);
        Assert.Equal(1.14f, values.Max(), 0.001f);
    }

    [Fact]
    public void RigMirrorsAndCombinesPoses()
    {
        // "~" swaps left and right. A rotation keeps its X and negates Y and Z, so armL's (0, 10,
        // 60) becomes armR's (0, -10, -60), while a position such as "hips.at" negates X. A joint
        // that a pose doesn't mention reads as zero.
        var rig = _library.Rig("Doll");
        Assert.Equal(new Vector3(0, -10, -60), rig.Pose("~Stand")["armR"]);
        Assert.Equal(Vector3.Zero, rig.Pose("~Stand")["armL"]);
        Assert.Equal(new Vector3(-0.05f, -0.12f, 0), rig.Pose("~Squat")["hips.at"]);
        // "&" adds the change that Nod itself makes, the head, and not the armL it inherits. The
        // arms stay those of the mirrored Stand.
        var changed = rig.Pose("~Stand&Nod");
        Assert.Equal(new Vector3(0, -10, -60), changed["armR"]);
        Assert.Equal(Vector3.Zero, changed["armL"]);
        Assert.Equal(new Vector3(40, 0, 0), changed["head"]);
        // "+" takes the joints that the rig lists as "lower" from the first pose and the others
        // from the second. So "hips.at" is zero as in Stand, though Nod squats, and armL is Nod's.
        var both = rig.Pose("~Stand+Nod");
        Assert.Equal(new Vector3(0, 10, 60), both["armL"]);
        Assert.Equal(Vector3.Zero, both["hips.at"]);
        Assert.Equal(new Vector3(40, 0, 0), both["head"]);
    }

    /// <summary>
    /// An unknown pose throws, unlike an unmentioned joint, which reads as zero.
    /// </summary>
    [Fact]
    public void RigRefusesAnUnknownPose() => Assert.Throws<FormatException>(() => _library.Rig("Doll").Pose("Fly"));

    [Fact]
    public void FaceMotionAddsBlinkingAndSpeakingByTheNamesOfClips()
    {
        // The usual eye motion repeats each second, with a blink that peaks at 0.5 and ends at
        // 0.6. "words" give other motions to clips with that word in their name. A clip of 0.55
        // seconds would end inside the blink, so it gets as many keys as one of 0.4.
        var faces = new FaceMotion(JObject.Parse("""
            { "eyes": { "pose": "Nod", "usual": { "seconds": 1, "keys": [[0, 0], [0.5, 1], [0.6, 0]] }, "words": { "Sleep": { "keys": [[0, 1]] } } },
              "mouth": { "pose": "Squat", "words": { "Talk": { "seconds": 0.5, "keys": [[0, 0], [0.2, 1]] } } } }
            """));
        var rig = _library.Rig("Doll");
        // Counts the keys of all face tracks together, which is enough to compare how much is
        // written for different clips.
        int Keys(string name, float seconds, bool loops) =>
            faces.Write(name, seconds, loops, rig).Sum(static values => values.Times.Length);
        // A short loop would blink with every step.
        Assert.Equal(0, Keys("Walk", 1, true));
        // "Sleep_2" matches the word Sleep, whose single key holds the eyes in place of blinking.
        // It is therefore written even for a short loop.
        Assert.InRange(Keys("Sleep_2", 1, true), 1, 2);
        // More seconds leave room for more blinks. In the next line Talk adds mouth keys to those
        // of the eyes, at the same length.
        Assert.True(Keys("Point", 4, false) > Keys("Point", 2, false));
        Assert.True(Keys("Talk", 2, false) > Keys("Point", 2, false));
        // A clip that ends during a blink would leave the eyes shut.
        Assert.Equal(Keys("Point", 0.4f, false), Keys("Point", 0.55f, false));
    }
}
