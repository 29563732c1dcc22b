/*
 * Watches NPCs in the running client while the child comes near, leaves or talks to them. Each
 * test gets its NPC from DialogueDriver.Visit, changes one thing, such as the child's position or
 * a dialogue, and waits for the reaction. The tests of the cook also need StepOutside, because he
 * does not work beside the player.
 */
using System.Numerics;
using Client.NPCs;
using Client.Stories;
using GameEngine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Stories;

/// <summary>Tests of what NPCs do outside dialogues, of the markers above them, and of their dialogue camera.</summary>
public sealed class NpcBehaviourTests : EndToEndTestBase
{
    private readonly DialogueDriver _npcs;

    public NpcBehaviourTests() => _npcs = new DialogueDriver(this);

    [Fact]
    public void MoleAppearsOnlyWhileThePlayerIsNear()
    {
        var mole = _npcs.Visit(ActorNames.Mole);
        Assert.True(mole.Actor.IsActive);
        // Four units along the mole's own direction is far enough to make it vanish; the
        // configured player position is near enough to bring it back.
        Child.MoveToTransform(mole.Actor.Position + mole.Actor.Direction * 4, Child.Rotation);
        Until(() => !mole.Actor.IsActive, 6);
        Shot("molehill");
        Child.MoveToTransform(mole.Location.PlayerPosition!);
        Until(() => mole.Actor.IsActive, 1);
        ShotAfter("mole-pops-up", seconds: 0.4f);
    }

    [Fact]
    public void CookPutsHisToolsAwayForADialogue()
    {
        var cook = _npcs.Visit(ActorNames.Bulldog).Actor;
        StepOutside();
        // The tools must be out before the dialogue starts, or the count of 0 afterwards would
        // prove nothing.
        Until(static () => Tools() > 0, 600);
        ShotAfter("cooking", seconds: 1);
        cook.Interact(Child);
        Find("GoOn");
        Assert.Equal(0, Tools());
        _npcs.Finish();

        static int Tools() => All("Knife").Count + All("Cookingpan").Count;
    }

    [Fact]
    public void CookWorksAgainOnlyWhenHisAreaIsEnteredAfterADialogue()
    {
        var cook = _npcs.Visit(ActorNames.Bulldog).Actor;
        cook.Interact(Child);
        Find("GoOn");
        _npcs.Finish();
        Frames(3);
        StepOutside();
        var place = cook.Position;
        // Ten seconds without movement show that neither the end of the dialogue nor the player's
        // leaving sets him to work. The movement after EnterArea can then be put down to that
        // call.
        Wait(10);
        Assert.InRange(Vector3.Distance(place, cook.Position), 0, 0.01f);
        Here.NPCManager.EnterArea();
        Until(() => cook.IsMoving, 20);
    }

    [Fact]
    public void QuestMarkerFloatsAboveItsNpcUntilItIsHidden()
    {
        var squirrel = _npcs.Visit(ActorNames.Squirrel);
        foreach (var type in new[] { QuestMarker.MarkerType.Standard, QuestMarker.MarkerType.EndQuest, QuestMarker.MarkerType.Dialogue })
        {
            var marker = QuestMarker.Spawn(squirrel, type);
            Frames(2);
            Shot($"marker-{type}");
            Assert.InRange(marker.Position.Y - squirrel.Actor.Position.Y, 1.2f, 2);
            marker.Hide(queueUp: false);
            // The marker must be gone before the next type is spawned above the same NPC.
            Until(() => marker.IsDeleted, 2.5f);
        }
    }

    [Fact]
    public void NpcDialogueCameraSeesAWallBetweenItselfAndTheNpc()
    {
        var squirrel = _npcs.Visit(ActorNames.Squirrel);
        // Nothing else is so high up.
        squirrel.Actor.Position = new Vector3(0, 500, 0);
        var eye = squirrel.Actor.Position + new Vector3(0, 0.5f, -4);
        // The eye is 4 units from the NPC and looks towards it, so this also checks that the NPC
        // itself does not count as an obstruction.
        Assert.False(squirrel.DialogueCamera.CheckForObstructions(eye, Vector3.UnitZ, 6));
        // The wall stands 2 units ahead of the eye, halfway to the NPC.
        new SceneObject("Wall").Add<BoxCollider>().Transform.Position = eye + 2 * Vector3.UnitZ;
        Assert.True(squirrel.DialogueCamera.CheckForObstructions(eye, Vector3.UnitZ, 6));
    }

    /// <summary>Moves the player out of the kitchen, because the cook stands still while the player is near.</summary>
    private static void StepOutside()
    {
        Child.Controller.SetAsStatic(createNavMeshObstacle: false);
        Child.MoveToTransform(new Vector3(0, 0, -12), Child.Rotation);
    }
}
