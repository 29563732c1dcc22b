/*
 * Performs stage pieces one by one on the stage of a waiting farm show and checks their
 * animations, visibility and lifetime. The constructor brings that show to its selection board and
 * hides what it has placed. Most tests then create their pieces, load them through the activity,
 * instantiate them and call their actions with waits between. One test instead sends sequence
 * actions to an object of the show itself.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client;
using Client.Activities.Songs.Shows;
using Client.Activities.Songs.Shows.Documents;
using Client.Activities.Songs.Shows.Hello;
using Client.Activities.Songs.Shows.OldMac;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.Engine;
using Velmont.Wrenfold.Shared.Account;
using Xunit;
using FarmKeys = Client.Assets.Activities.Songs_.OldMacdonald.Physicals;
using PlayerKeys = Client.Assets.World.Physicals.Actors_.Player;

namespace Tests.Shows;

/// <summary>Tests of stage objects that no show creates. They are placed on the stage of another show that waits for a selection.</summary>
public sealed class ShowPieceTests : PlayedShow
{
    /// <summary>
    /// Stays at its selection for the whole test and lends its activity, and in one test its
    /// objects, to the pieces under test.
    /// </summary>
    private readonly SongsSequence _show;

    public ShowPieceTests()
    {
        _show = PlayShow<SongsSequence>("OldMac", "Animals 1");
        // The show only pauses for a choice once its board exists, so hiding anything earlier
        // could be undone by the show's own start.
        Until(() => _show.SelectionUI!.IsInstatiated);
        _show.SelectionUI!.SetActive(false);
        foreach (var name in new[] { "Sky", "Far", "Middle", "Near", "Drive" })
            _show.GetPhysical(name)!.SetActive(false);
    }

    [Fact]
    public void SongsSequencePlaysAnAnimationWhenItsPhysicalHasLoaded()
    {
        // Takes the show's own "Drive" object through its life from the beginning. The actions are
        // sent without a wait between them, so the animation is asked for before there is anything
        // to animate.
        var document = SongsDocuments.GetByName("OldMac")!;
        Perform(ActionNodeType.Destroy);
        Perform(ActionNodeType.Load);
        Perform(ActionNodeType.Instantiate);
        Perform(ActionNodeType.PlayAnimation, ActionNode.AnimationNameToObject("TractorKid_Entrance"));
        var physical = _show.GetPhysical("Drive")!;
        // Proves that the request came too early to be played at once. If the object were already
        // loaded here, the test would no longer cover a delayed animation.
        Assert.False(physical.IsLoaded);
        Until(() => physical.IsInstatiated);
        Frames(2);
        Assert.True(AnimationUtility.IsPlaying(physical.FirstAnimator()!, new Client.Animation("TractorKid_Entrance")));
        Quit();

        void Perform(ActionNodeType type, JObject? parameters = null)
        {
            // Nodes refer to their target by id, so the name is looked up in the document first.
            // CreateEvent only builds the delegate, and the trailing call runs it.
            var target = document.Physicals.GetNode("Drive")!.Id;
            _show.CreateEvent(new SequenceNode(Guid.NewGuid(), document.Sequence.GetFirstGroup()!.Id, target, new ActionNode(type, parameters)))();
        }
    }

    [Fact]
    public void FarmShowPiecesPerformAVerse()
    {
        // The backdrop and the props are prepared for the same animals that are set later. All
        // pieces are constructed before Load, so that one loading pass covers them.
        string[] animals = ["cow", "unicorn"];
        var background = new Background(Activity);
        var backdrop = new AnimalBg(Activity, animals);
        AnimalKid.PrepareProps(Activity, animals);
        var actor = new AnimalKid(Activity, Gender.Girl);
        var farmer = new TractorKid(Activity);
        Load();
        background.Instantiate();
        var actorKid = InstantiateWithKid(actor);
        var farmerKid = InstantiateWithKid(farmer);
        // The kid wears a hat in this show, so its hair has to be one that KidHairsForHats
        // accepts.
        Assert.True(KidHairsForHats.IsHairOkay(actorKid.Data.Hair));

        farmer.EnterStage();
        actor.Set("cow");
        actor.EnterStage();
        backdrop.Set("cow");
        Assert.NotNull(backdrop.Current);
        Wait(5);
        Assert.True(farmerKid.IsPlayingAnimation(new Client.Animation("OldMac_Tractor_Idle")));
        farmer.PointAnimalMulti();
        actor.ActAnimal();
        backdrop.Perform();
        background.LerpPause();
        ShotAfter("farm-pieces", seconds: 1.2f);
        Assert.True(actorKid.IsPlayingAnimation(new Client.Animation("OldMac_Animal_Cow")));
        // The dot product of two unit vectors is the cosine of their angle, so 0.999 allows a tilt
        // of about 2.6 degrees between the cow and the kid's head.
        Assert.True(Vector3.Dot(Find("Upright/Cow").Transform.Up, actorKid.Layout.HeadJoint.Up) > 0.999f);
        // The pause is gradual, so the speeds are read only after the 1.2 seconds of the
        // screenshot have let it reach 0.
        Assert.All(Landscape(), static layer => Assert.Equal(0, layer.FirstAnimator()!.Speed));

        // Both changes run at once, and the later one must win.
        background.LerpPause();
        background.LerpContinue();
        backdrop.Leave();
        actor.ExitStage();
        farmer.ExitStage();
        Wait(2);
        // A speed of 1 shows that continuing won over the pause begun just before it. Any layer
        // left at 0 or in between would mean that the two changes still fight.
        Assert.All(Landscape(), static layer => Assert.Equal(1, layer.FirstAnimator()!.Speed));
        actor.Set("unicorn");
        backdrop.Set("unicorn");
        // The cow must be gone once another animal is set. The unicorn also covers the case in
        // which the backdrop has no current piece, unlike the cow above.
        Assert.False(Sees("Upright/Cow"));
        Assert.Null(backdrop.Current);
        Quit();
    }

    [Fact]
    public void HelloShowBuildingBlocksShowDifferentKidsAndIntroduceOne()
    {
        var row = new HelloShowBuildingBlocks(Activity);
        Load();
        row.Instantate();
        ShotAfter("blocks-windows", seconds: 2);
        Assert.Distinct(row.Blocks.Select(static block => block.Kid!.ActorName));

        // The index is pinned to 1 because the steps below use block 0 as the asking neighbour,
        // which has to be a different building from the introduced one.
        var index = row.NextBuildingIndex(3, 2);
        Assert.Equal(1, index);
        row.StopShowingKidsInWondowsAndIntroduce(ActorNames.Tom, index);
        Wait(1);
        row.Blocks[index].ShowKidAtDoor();
        row.Blocks[index].MakeKitPerform();
        row.Blocks[0].ShowKidAtWindowAsking();
        ShotAfter("blocks-door", seconds: 2);
        Assert.Equal(ActorNames.Tom, row.Blocks[index].Kid!.ActorName);

        // Keeps the kid itself, because the check below follows this object and not whichever kid
        // the block holds later.
        var introduced = row.Blocks[index].Kid!;
        row.StartShowingRandomKidsInWidows();
        Wait(2);
        // The introduced kid may not vanish at once when the random kids return: it must still
        // exist after two seconds and be deleted within three more.
        Assert.False(introduced.IsDeleted);
        Until(() => introduced.IsDeleted, seconds: 3);
        Quit();
    }

    /// <summary>The four layers of the landscape that was created last. The waiting show has an older one.</summary>
    private List<PhysicalGeneric> Landscape() => PartsOf<PhysicalGeneric>(Activity)
        .FindAll(static part => part.PrefabKey is FarmKeys.BgBackground or FarmKeys.BgLayer1 or FarmKeys.BgLayer2 or FarmKeys.BgLayer3)[^4..];

    /// <summary>
    /// Call this after constructing the pieces and before instantiating them. The loading job shows
    /// that it has finished by being deleted.
    /// </summary>
    private void Load()
    {
        var loading = Activity.LoadAllPhysicals();
        Until(() => loading.IsDeleted);
    }

    /// <summary>Instantiates a piece of the farm show, and returns its classmate, who can then play the animations of the song.</summary>
    private StudentBot InstantiateWithKid(Physical piece)
    {
        piece.Instantiate();
        // Kids of other pieces live in the same activity, so the right one is found by its place
        // below this piece. Single fails the test if there is none or more than one.
        var kid = PartsOf<StudentBot>(Activity).Single(kid => piece.SceneObject.GetBelow<Transform>().Contains(kid.Transform));
        // The song's animations come from this controller, so the kid is returned only when the
        // change to it is complete.
        var change = kid.ActorController.PushAnimatorController(PlayerKeys.StudentOldMacSongAnimController);
        Until(() => change.IsDeleted);
        return kid;
    }
}
