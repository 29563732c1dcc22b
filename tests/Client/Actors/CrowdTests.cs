/*
 * Checks the students that populate an area: who they are, where they stand or walk, what they do,
 * and how they react to the player and to being hidden. The behaviour organizer keeps them in
 * activity, mobile and static groups, which the tests read directly. Students.Toggle switches the
 * whole crowd between shown and hidden, so calls to it have to be counted in pairs. Tests get a
 * crowd from the open ground, from Gather with a single group, or from
 * EnterFishingHoleWithClassmates with classmates of given names.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Activities.Fishing.Physicals;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Transitions;
using Client.EditorWorldData;
using Client.GameData.Common;
using Client.Physicals;
using Client.Physicals.StudentActivities;
using Client.Stories;
using Tech.Engine;
using Tech.FMOD;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;
using static Tests.Support.GameState;
using FishingMoves = Client.Animations.World.Physicals.Actors.Player.StudentFishingAnimController.StudentFishingAnimControllerAnimations;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;
using StudentSounds = Client.FMOD.Banks.Student.sfx.Character.Student;

namespace Tests.Actors;

public sealed class CrowdTests : EndToEndTestBase
{
    private static StaticBasedBehaviours Groups => Students.BehaviourOrganizer.StaticBased;

    /// <summary>
    /// The ordinary camera is on top of the stack during normal play, so any other one on top
    /// counts as a close-up.
    /// </summary>
    private static bool IsCloseUp => GameCamera.CameraStack!.Peek() != GameCamera.Cinecamera.VirtualCamera;

    [Fact]
    public void HubCrowdIncludesTheNamedStudentsOfTheHub()
    {
        World.EnterOpenGround(withCrowd: true);
        var named = Students.AllStudents.OfType<StudentNamed>().Select(static kid => kid.ActorName);
        Assert.Equal([ActorNames.Dan, ActorNames.Sam, ActorNames.Jill, ActorNames.Tom], named);
    }

    [Fact]
    public void HubCrowdConsistsOfMushroomPickersWalkersAndGroups()
    {
        World.EnterOpenGround(withCrowd: true);
        Assert.Equal(2, Students.BehaviourOrganizer.ActivityBased.Behaviours.Count);
        Assert.Equal(5, Students.BehaviourOrganizer.MobileBased.Behaviours.Count);
        Assert.Equal(8, Groups.Behaviours.Count);
    }

    [Fact]
    public void CrowdStudentWalksToADoorwayAndDisappears()
    {
        World.EnterOpenGround(withCrowd: true);
        Student? arrived = null;
        // Subscribes to every walker, and the variable keeps the latest one to arrive. The wait
        // below ends when that one has become inactive, and the property pattern is false while
        // nobody has arrived.
        foreach (var walk in Students.BehaviourOrganizer.MobileBased.Behaviours)
            walk.Student.ActorController.OnReachedPoint += () => arrived = walk.Student;
        Until(() => arrived is { IsActive: false }, 90);
        Assert.Contains(Here.CreateDoorwayPointsList(), door => door.A.Distance2D(arrived!.Position) < 1.5f);
    }

    [Fact]
    public void HubCrowdPicksMushroomsExceptWhileItIsHidden()
    {
        World.EnterOpenGround(withCrowd: true);
        // Keeps the students themselves, so that the same two can be checked after the crowd has
        // been hidden and shown.
        var pickers = Students.BehaviourOrganizer.ActivityBased.Behaviours.ConvertAll(static picking => picking.Student);
        Until(() => pickers[0].IsPlayingAnimation(Moves.Point), 20);
        World.PlacePlayer(pickers[0].Position + new Vector3(1.2f, 0, -1.7f));
        Shot("picking");

        Students.Toggle();
        // Checks repeatedly for 12 seconds, so that a picker whose routine carries on and
        // reactivates it would be noticed.
        WaitChecking(seconds: 12, static () => Assert.DoesNotContain(Students.AllStudents, static kid => kid.IsActive));
        Assert.DoesNotContain(Here.GetDependants(), static thing => thing is Mushroom { IsClone: true } or StudentToy { IsClone: true });
        Students.Toggle();
        // Looks at the other picker than before, to show that it works again after the crowd
        // returns.
        Until(() => pickers[1].IsPlayingAnimation(Moves.Point), 20);
    }

    [Fact]
    public void CrowdGroupStandsInARingAroundItsSpot()
    {
        var spot = Gather(new RuntimeObjectCrowdSpot());
        Assert.Equal(2, Groups.StudentsAt(spot).Count());
        // Measured on the ground plane from the centre of the spot, so differences in height do
        // not count.
        Assert.All(Groups.StudentsAt(spot), student => Assert.InRange(student.Position.Distance2D(spot.Position), 0.59f, 0.81f));
    }

    [Fact]
    public void CrowdGroupDoesNotStandInsideAPlayerWhoReturnsFromAGame()
    {
        const float BodyMetres = 0.5f;
        var spot = Gather(new RuntimeObjectCrowdSpot(), size: 1);
        Students.Toggle();
        // About 0.61 units from the centre, which is within the ring where the group's only
        // student may stand.
        World.StandAt(spot.Position + new Vector3(0.6f, 0, 0.1f));
        // The crowd is hidden when the loop begins. Each round shows it, checks the distance and
        // hides it again, as if the player had come back from a game.
        for (var game = 0; game < 5; game++)
        {
            Students.Toggle();
            Wait(0.2f);
            Assert.True(Groups.StudentsAt(spot).Single().Position.Distance2D(Child.Position) >= BodyMetres);
            Students.Toggle();
        }
    }

    [Theory]
    [InlineData("Hackysack", "Hackysack")]
    [InlineData("Yoyo", "Yoyo_")]
    [InlineData("Picnic", "Idle_Sitting_")]
    [InlineData("Talking", "Idle_Listening")]
    public void PlayerNearACrowdGroupJoinsInAndLeavesWithOneTap(string activity, string move)
    {
        // "Talking" matches none of the three names, so the flags stay off and the group just
        // talks.
        var spot = Gather(
            new RuntimeObjectCrowdSpot { AllowHackysack = activity == "Hackysack", AllowYoyo = activity == "Yoyo", AllowPicnic = activity == "Picnic" });
        // Only listeners invite the player to a talk, so stand on their side.
        var host = Groups.Behaviours.OfType<StudentInvitingPlayer>().First().Student;
        // Height is removed before normalizing, so this is a horizontal unit vector from the
        // centre through the host. It places the player 1.6 units out on the host's side, and
        // later serves to measure the way back out.
        var outwards = Vector3.Normalize((host.Position - spot.Position).SetY(0));
        var start = spot.Position + outwards * 1.6f;
        World.PlacePlayer(start);
        Assert.Null(Child.WorldActivity);
        Until(() => Child.WorldActivity != null, 4);
        ShotAfter(activity, seconds: 4.3f);
        Assert.True(IsCloseUp);
        Assert.StartsWith(move, Child.Controller.Animator.Clips()[0].Name);
        // Only the hackysack and the yoyo put a toy into the player's hand.
        Assert.Equal(activity is "Hackysack" or "Yoyo" ? 1 : 0, Child.PropBone.ChildCount);

        var place = Child.Position;
        Tap(PlaceOf(place + outwards * 0.6f));
        // The dot product counts only movement away from the group, so a sideways step would not
        // pass as leaving.
        Until(() => Vector3.Dot(Child.Position - place, outwards) > 0.3f, 2);
        Assert.Null(Child.WorldActivity);
        Assert.False(IsCloseUp);
        Assert.Equal(0, Child.PropBone.ChildCount);
    }

    [Fact]
    public void CrowdStudentWithoutASeatTalksAndWavesToThePlayerOnce()
    {
        var spot = Gather(new RuntimeObjectCrowdSpot { AllowSittingBench = true, Objects = [.. WorldAreaData.Global.CrowdGroup_CrowdSpot21Bench.Objects!] }, 3);
        // Compared as sets, because it does not matter who sits where. Each seat has to be taken,
        // which leaves one of the three students to speak.
        Assert.Equal(spot.Objects!.ToHashSet(), Groups.Behaviours.OfType<StudentSittingBench>().Select(static sitter => sitter.Place).ToHashSet());
        var speaker = Groups.Behaviours.OfType<StudentSpeaking>().Single().Student;
        // Remembered before the greeting, to check afterwards that the speaker has turned back.
        var heading = Yaw.Of(speaker.Direction);

        List<object> voices = [];
        // Attached only after the group has gathered, so that sounds from its setup are not
        // collected.
        FMODEvent.EventAdded += sound => voices.Add(sound.EventKey);
        Child.MoveToTransform(speaker.Position + new Vector3(1.2f, 0, -0.8f), Quaternion.Identity);
        Until(() => speaker.IsPlayingAnimation(Moves.Wave1), 1);
        ShotAfter("greeting", seconds: 0.2f);
        Assert.Equal(0, Yaw.Between(Yaw.Of(speaker.Direction), Yaw.Of(Child.Position - speaker.Position)), 6f);
        Until(() => !speaker.IsPlayingAnimation(Moves.Wave1), 4);
        // The greeting is heard, but not that of the wave's animation.
        Assert.DoesNotContain(StudentSounds.VO, voices);
        // The player stays close by during these 8 seconds, and still must not be greeted a second
        // time.
        WaitChecking(seconds: 8, () => Assert.False(speaker.IsPlayingAnimation(Moves.Wave1)));
        Assert.Equal(0, Yaw.Between(heading, Yaw.Of(speaker.Direction)), 6f);
        Assert.StartsWith("Speech", speaker.ActorController.Animator.Clips()[0].Name);
    }

    [Fact]
    public void CrowdPrefersRealClassmates()
    {
        EnterFishingHoleWithClassmates();
        // The equality also covers the order, and shows that markup in a name is kept as plain
        // characters.
        Assert.Equal(["Mia", "<b>Bo"], Students.Classmates.Select(static kid => kid.Data.Name));
        // Two classmates of one name appear as one, but take two of the four places.
        Assert.Equal(3, Students.AllStudents.Count);
    }

    [Fact]
    public void CrowdStudentFishesUntilTheCrowdIsHidden()
    {
        EnterFishingHoleWithClassmates();
        var fisher = Assert.Single(Students.BehaviourOrganizer.ActivityBased.Behaviours).Student;
        World.PlacePlayer(fisher.Position + new Vector3(1.5f, 0, 0));
        Until(() => fisher.IsPlayingAnimation(FishingMoves.FishingIdleActive), 15);
        ShotAfter("fishing", seconds: 0.5f);
        Assert.Single(PartsOf<FishRodString>(Here));
        Students.Toggle();
        // Checked right after the toggle without a wait, so hiding has to remove the fishing line
        // and restore the usual controller immediately.
        Assert.Empty(PartsOf<FishRodString>(Here));
        Assert.Equal("StudentAnimController", fisher.ActorController.Animator.Controller!.Name);
    }

    [Fact]
    public void DeletedClassmateIsNotReplacedWhenTheCrowdReturns()
    {
        EnterFishingHoleWithClassmates();
        Students.Toggle();
        // Deleted while the crowd is hidden. When it returns, one classmate and two students in
        // total remain, instead of two and three.
        Students.Classmates[0].Delete();
        Students.Toggle();
        Wait(3);
        Assert.Single(Students.Classmates);
        Assert.Equal(2, Students.AllStudents.Count);
    }

    private void EnterFishingHoleWithClassmates()
    {
        World.EnterOpenGround();
        // The names are registered before the area is entered, because the crowd is put together
        // on entry. "Mia" is given twice on purpose, to cover classmates who share a name.
        foreach (var name in (string[])["Mia", "Mia", "<b>Bo"])
            Pellora.WorldService!.ClassMates.ClassmatesData.Add(new ClassMatesData.ClassMateData(new Avatar { Name = name }));
        var change = AreaManager.EnterArea(AreaNames.FishingHole, FishingHoleAreaData.Global.NPCFishingSpots_Fishing1, TransitionType.Cut);
        Until(() => change.IsDeleted);
    }

    /// <summary>Gathers one group on open ground, and removes all others, while the player is away.</summary>
    private RuntimeObjectCrowdSpot Gather(RuntimeObjectCrowdSpot spot, int size = 2)
    {
        World.EnterOpenGround();
        spot.Position = Child.Position + new Vector3(1.2f, 0, 0);
        // Puts the player 12 units away from the spot, so that the group can settle without
        // inviting or greeting anyone.
        World.PlacePlayer(spot.Position + new Vector3(12, 0, 0));
        // Must come before Gather, which would otherwise add the new group to the existing ones.
        Groups.Behaviours.Clear();
        Groups.Gather(spot, [.. Students.AllStudents.Take(size)]);
        Groups.Start();
        Wait(3);
        return spot;
    }
}
