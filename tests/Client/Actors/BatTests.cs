/*
 * Plays the bat's animations in turn and checks that the materials of its eyes change with them.
 * Each step polls with a time limit, because the eyes change during an animation and not at once.
 */
using System;
using System.Linq;
using System.Numerics;
using Client.Physicals.Characters;
using GameEngine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;
using BatMoves = Client.Animations.World.Physicals.Actors.Bat.BatController.BatControllerAnimations;

namespace Tests.Actors;

public sealed class BatTests : EndToEndTestBase
{
    [Fact]
    public void BatEyesMatchItsAnimation()
    {
        World.EnterOpenGround();
        var bat = World.Spawn(new Bat(Here), Child.Position + new Vector3(0.9f, 0, -0.5f));
        bat.Rotation = Child.Rotation;
        bat.PlayAnimation(BatMoves.IdleFlying);
        // Waits for a blink first, so that the following wait proves that the eyes open again.
        Until(() => Eyes() == "Eye001Blink Eye001Blink", 4);
        Until(() => Eyes() == "Eye000Default Eye000Default", 1);
        Shot("bat-flying");
        bat.PlayAnimation(BatMoves.FireworkCelebrate1);
        Until(() => Eyes() == "Eye002Happy Eye002Happy", 1);
        Shot("bat-happy");
        bat.PlayAnimation(BatMoves.FireworkWrong1);
        Until(() => Eyes() == "Eye004Sad Eye004Sad", 2);
        Shot("bat-sad");

        // Joins the material names of the eye meshes, so each expected text demands that both eyes
        // agree.
        string Eyes() => string.Join(' ', bat.SceneObject.GetBelow<SkinnedMeshRenderer>()
            .Where(static renderer => renderer.Name.EndsWith("Eye_Mesh", StringComparison.Ordinal)).Select(static eye => eye.SharedMaterial!.Name));
    }
}
