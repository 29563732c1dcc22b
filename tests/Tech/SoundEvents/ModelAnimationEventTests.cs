/*
 * Lets an animated model play its clips and checks the sounds, particle effects and mouth textures
 * that the marks and curves of those clips call for. The constructor puts the dancer's template,
 * animations, materials and curves into the content pack. CreateDancer then loads and instantiates
 * the model, whose template names the DancerSounds, DancerEffects and DancerFace components below.
 * These look up a clip by its name and a mark by its own, so the names in PutDancer,
 * PutMouthCurves and the Make methods must agree.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Animations;
using Client.FMOD;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Xunit;
using static Tests.Animation.TestAnimations;
using World = Client.FMOD.Banks.Master_Bank.sfx.World;

namespace Tests.SoundEvents;

public sealed class ModelAnimationEventTests : SoundTestBase
{
    private const string Spark = "Dancer/Spark";

    public ModelAnimationEventTests()
    {
        StartSoundAndWait();
        // The two events differ in their parameter, which lets a test find the shout by "Loud".
        // The names "step" and "shout" are what the recorded Start calls show.
        Sound.AddEvent(FMODSoundBanks.FMODEvents[World.Footsteps].A, "step", true, 400, new SoundParameter("Speed", 0, 1, 0));
        Sound.AddEvent(FMODSoundBanks.FMODEvents[World.sfx_Map_Orchid].A, "shout", true, 400, new SoundParameter("Loud", 0, 1, 0));
        PutDancer();
        PutMouthTextures();
        PutMouthCurves();
    }

    /// <summary>
    /// The number in the name picks the texture, not the position in the enum: a curve value of 2
    /// shows Mouth002Wow, although that is the second member, with value 1.
    /// </summary>
    private enum Mouths
    {
        Mouth000Smile,
        Mouth002Wow,
        Mouth003Yay,
    }

    [Fact]
    public void ModelAnimationPlaysItsSoundsWithTheirParametersUntilTheModelIsHidden()
    {
        var dancer = CreateDancer();
        var animator = dancer.SceneObject.Get<Animator>()!;
        animator.SetFloat("WalkSpeed", 0.5f);
        // 20 frames of 0.1 seconds make 2 seconds. Walk lasts 1 second with its mark in the
        // middle, so the step is heard twice.
        Frames(20, 0.1f);
        Assert.Equal(["step", "step"], StartedSounds());
        Assert.Equal(0.5f, Sound.Instances.Last().Parameters["Speed"]);

        // The one-off step never plays twice in a row, but it plays again after the shout.
        animator.Play("Cheer");
        Frames(20, 0.1f);
        // The first two starts belong to Walk. Two rounds of Cheer then give a step at 0.25 and a
        // shout at 0.5 seconds each.
        Assert.Equal(["step", "shout", "step", "shout"], StartedSounds().Skip(2));
        var shout = Sound.Instances.Last(static instance => instance.Parameters.ContainsKey("Loud"));
        Assert.Equal(SoundPlaybackState.PLAYING, shout.State);
        Assert.Equal(1, shout.Parameters["Loud"]);

        animator.Play("Rest");
        Frames(3, 0.1f);
        // StopEventAfterAnimation ends the shout when Cheer is left. Only PLAYING is ruled out, so
        // any other state passes.
        Assert.NotEqual(SoundPlaybackState.PLAYING, shout.State);
        dancer.SetActive(false);
        // Hiding the model silences it at once, since no frame passes before this check.
        Assert.DoesNotContain(Sound.Instances, static instance => instance.State == SoundPlaybackState.PLAYING);
    }

    [Fact]
    public void OneOffModelEffectStaysOnItsBoneUntilItsClipIsOver()
    {
        var dancer = CreateDancer();
        var hand = dancer.SceneObject.Find("Hand")!;
        dancer.SceneObject.Get<Animator>()!.Play("Cheer");
        // In 3.5 seconds Cheer passes its "yay" mark at least three times, yet the one-off effect
        // is there once.
        Frames(35, 0.1f);
        Assert.Single(hand.GetBelow<ParticleSystem>());
        dancer.SceneObject.Get<Animator>()!.Play("Rest");
        // The particles would live for 30 seconds, so their absence after 1.2 seconds comes from
        // the change of clip.
        Frames(12, 0.1f);
        Assert.Empty(hand.GetBelow<ParticleSystem>());
        dancer.SceneObject.Get<Animator>()!.Play("Cheer");
        // Runs 0.6 seconds, just past the mark at 0.5. The removed effect may spawn again, so
        // one-off does not mean once for ever.
        Frames(6, 0.1f);
        Assert.Single(hand.GetBelow<ParticleSystem>());
    }

    [Fact]
    public void EachModelEventSpawnsItsEffectEvenWhileThatIsLoading()
    {
        var dancer = CreateDancer();
        dancer.SceneObject.Get<Animator>()!.Play("Jump");
        // Both marks lie at 0.1 seconds and use the same asset, so the second asks for it while
        // the first may still be loading. Jump lasts 9 seconds and does not come round in this 1
        // second, so exactly two effects are due.
        Frames(10, 0.1f);
        Assert.Equal(2, dancer.SceneObject.Find("Hand")!.GetBelow<ParticleSystem>().Count());
    }

    [Fact]
    public void ModelMouthFollowsTheCurveOfTheAnimationClip()
    {
        var dancer = CreateDancer();
        var renderer = dancer.SceneObject.Find("Mouth")!.Get<SkinnedMeshRenderer>()!;
        dancer.SceneObject.Get<Animator>()!.Play("Cheer");
        // At 0.2 seconds the first key still holds, and at 0.6 the second has taken over.
        Frames(2, 0.1f);
        Assert.Equal("Mouth003Yay", renderer.SharedMaterial!.Name);
        Frames(4, 0.1f);
        Assert.Equal("Mouth002Wow", renderer.SharedMaterial!.Name);
        dancer.SceneObject.Get<Animator>()!.Play("Sneeze");
        Frames(3, 0.1f);
        // No mouth has the number 7, so the last texture stays. The error comes once, though the
        // clip runs for three frames.
        Assert.Equal("Mouth002Wow", renderer.SharedMaterial!.Name);
        Assert.Contains("couldn't find material: 7 for animation: Sneeze", Assert.Single(TakeErrors()));
        dancer.SceneObject.Get<Animator>()!.Play("Rest");
        Frames(2, 0.1f);
        // Rest has no curve, which brings back the mouth with number 0.
        Assert.Equal("Mouth000Smile", renderer.SharedMaterial!.Name);
    }

    private static void PutDancer()
    {
        // Walk comes first and is the state the model starts in. Each pair is the time of a mark
        // in seconds and its name.
        ContentPack.Put("Dancer/Moves", Controller(
            [
                State(Slide("Walk", 1, 0, 0, true, "", (0.5f, "step"))),
                State(Slide("Cheer", 1, 0, 0, true, "", (0.25f, "step"), (0.5f, "yay"))),
                State(Slide("Jump", 9, 0, 0, true, "", (0.1f, "step"), (0.1f, "yay"))),
                State(Slide("Rest", 1, 0, 0, true)),
                State(Slide("Sneeze", 1, 0, 0, true)),
            ],
            new AnimatorParameter("WalkSpeed", AnimatorParameterKind.Float)));
        // Lives longer than any test here runs, so an effect that vanishes was removed by the code
        // under test.
        ContentPack.Put<ObjectTemplate>(Spark, """
            { "components": [ { "type": "ParticleSystem", "Duration": 30, "Loop": false, "StartLifetime": 30 } ] }
            """);
        ContentPack.Put<ObjectTemplate>("Dancer/Dancer", """
            {
              "components": [ { "type": "Animator", "controller": "Dancer/Moves" }, { "type": "DancerSounds" }, { "type": "DancerEffects" },
                { "type": "DancerFace" } ],
              "children": [ { "name": "Hand" }, { "name": "Mouth", "components": [ { "type": "SkinnedMeshRenderer" } ] } ]
            }
            """);
    }

    private static void PutMouthTextures()
    {
        // Starts from the present mappings, so that those already set are passed on together with
        // the new ones.
        var mappings = new Dictionary<object, string[]>(Asset.Mappings);
        foreach (var mouth in Enum.GetValues<Mouths>())
        {
            mappings[mouth] = [$"Dancer/{mouth}.mat"];
            // The material bears the name of the enum member, which is what the mouth test
            // compares.
            ContentPack.Put($"Dancer/{mouth}", new Material(Shader.Find("Unlit")!) { Name = mouth.ToString() });
        }

        Asset.SetAssetMappings(mappings, "en-UK");
    }

    /// <summary>Adds curves whose value, without its sign and fraction, is the number of a mouth's texture.</summary>
    private static void PutMouthCurves()
    {
        ContentPack.Put("Dancer/Curves", new AnimationCurvesAuthoredAsset
        {
            Curves =
            [
                new AnimationCurveInfo
                {
                    // The value holds from one key to the next and is cut, not rounded: -3.7 gives
                    // 3 and, from half a second on, 2.99 gives 2.
                    Name = "Cheer",
                    Curve = new Curve([new CurveKey(0, -3.7f), new CurveKey(0.5f, 2.99f)], 1),
                },
                new AnimationCurveInfo { Name = "Sneeze", Curve = new Curve([new CurveKey(0, 7)]) },
            ],
        });
    }

    /// <summary>
    /// Cuts the leading word from each recorded call, so "Start step" becomes "step".
    /// </summary>
    private IEnumerable<string> StartedSounds() => Calls("Start ").Select(static call => call["Start ".Length..]);

    private Dancer CreateDancer()
    {
        // The first frames let the model load before it is instantiated. The ten after it add up
        // to only 0.01 seconds, so what remains can settle while the animation stays ahead of its
        // earliest mark, at 0.1.
        var dancer = new Dancer(new EmptyScope());
        Frames(4);
        dancer.Instantiate();
        Frames(10, 0.001f);
        return dancer;
    }

    private sealed class Dancer(Scope scope) : PhysicalAnimationEvent(scope)
    {
        public override object PrefabKey => "Dancer/Dancer";
    }

    private sealed class DancerSounds : FMODEventDict
    {
        /// <summary>
        /// The outer key is the clip and the inner one the mark. The step is one-off in Cheer but
        /// not in Walk, where it repeats with each round, and its Speed follows the animator's
        /// WalkSpeed.
        /// </summary>
        public override Dictionary<string, Dictionary<string, Data>> Make() => new()
        {
            ["Walk"] = new() { ["step"] = new() { FMODEventKey = World.Footsteps, Parameters = [new("Speed,FloatRuntimeValue,AnimatorWalkSpeed")] } },
            ["Cheer"] = new()
            {
                ["step"] = new() { FMODEventKey = World.Footsteps, OneOff = true },
                ["yay"] = new() { FMODEventKey = World.sfx_Map_Orchid, StopEventAfterAnimation = true, Parameters = [new("Loud,FloatFixedValue,1")] },
            },
        };
    }

    private sealed class DancerEffects : FXEventDict
    {
        /// <summary>
        /// Cheer has no entry for its "step" mark, so that mark spawns nothing. The entries of Jump
        /// are not one-off, so both effects exist side by side.
        /// </summary>
        public override Dictionary<string, Dictionary<string, Data>> Make() =>
            new()
            {
                ["Cheer"] = new() { ["yay"] = new() { AssetKey = Spark, OneOff = true, SpawnBone = "Hand" } },
                ["Jump"] = new()
                {
                    ["step"] = new() { AssetKey = Spark, SpawnBone = "Hand" },
                    ["yay"] = new() { AssetKey = Spark, SpawnBone = "Hand" },
                },
            };
    }

    private sealed class DancerFace : ModelTexAnimDict
    {
        public override List<Data> Make() =>
            [
                new()
                {
                    // Ties the renderer on the "Mouth" child to the curves, which are found by
                    // clip name, and to the materials mapped for the members of Mouths.
                    Name = "Mouth",
                    SkinnedMeshRendererPath = "Mouth",
                    CurveAssetKey = "Dancer/Curves",
                    MaterialGroupAssetKey = typeof(Mouths),
                    MaterialPrefixName = "Mouth",
                }
            ];
    }
}
