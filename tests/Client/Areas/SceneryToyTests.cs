/*
 * Runs the game and checks which thing answers a press or tap when scenery toys stand near
 * friends, props, trail crumbs or open path. Each test goes to an area, often puts the player at a
 * chosen spot, and turns a world position into a screen point with PlaceOf. It then feeds input
 * and watches for a result: a hop, a word, a sound, the player's position or
 * Child.Controller.Chosen. Screen points depend on the camera, so they are computed after the
 * player has been placed. Several tests first assert the starting situation, since a later
 * "nothing happened" would otherwise prove nothing.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Areas.Guidance;
using Client.InteractiveWorld;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Areas;

public sealed class SceneryToyTests : EndToEndTestBase
{
    [Fact]
    public void SceneryToyHopsAsSoonAsItIsPressed()
    {
        World.GoTo(AreaNames.MusicRoom);
        Wait(2);
        var toy = Here.Scene!.Roots.SelectMany(static root => root.GetBelow<SceneryToy>()).First().SceneObject;
        // Position and scale are copied as values, so the last assertion demands that the toy
        // comes back to exactly this pose.
        var rest = (toy.Transform.Position, toy.Transform.LocalScale);

        var place = PlaceOf(toy.Transform.Position + new Vector3(0, 0.5f, 0));
        InputFeed.Move(place);
        InputFeed.Press();
        // The pointer is still down here, so the hop has to start with the press and not with the
        // release.
        Wait(0.15f);
        Assert.InRange(toy.Transform.Position.Y - rest.Position.Y, 0.15f, 0.3f);
        Assert.NotEqual(rest.LocalScale, toy.Transform.LocalScale);
        InputFeed.Release();
        // This tap arrives while the toy is off the ground. A reaction that took the current pose
        // for the resting one would leave the toy displaced at the end.
        Tap(place);
        Wait(2);
        Assert.Equal(rest, (toy.Transform.Position, toy.Transform.LocalScale));
    }

    [Fact]
    public void MusicianAnswersATapWithAFlourishAndThePlayerDoesNotStandInFrontOfHim()
    {
        World.GoTo(AreaNames.MusicRoom);
        Wait(2);
        // Each pair is the name of a scene object and the part of the animation name that belongs
        // to it. The player is not put back between rounds, so each tap starts from where the last
        // one led.
        foreach (var (name, flourish) in ((string, string)[])[("Otter", "Drums"), ("Squirrel", "Guitar"), ("Bulldog", "Bass"), ("Stork", "Flute")])
        {
            var musician = Here.Scene!.Roots.SelectMany(static root => root.GetBelow<SceneryToy>()).First(toy => toy.SceneObject.Name == name);
            Tap(PlaceOf(musician.FindMiddle()));
            Until(() => musician.SceneObject.Get<Animator>()!.Target().Is($"Songs_{flourish}_End"), 0.5f, name);
            ShotAfter("flourish-" + name, 2);
            // Only the distance along X counts: a player who stops within 0.5 to the left or right
            // of the musician's middle would cover him.
            Assert.True(MathF.Abs(Child.Position.X - musician.FindMiddle().X) > 0.5f, name);
        }
    }

    [Fact]
    public void MicrophoneOfAGameThatCannotStartHopsWhenItIsTapped()
    {
        // The test needs a machine without a recording device. With one it ends here, because the
        // game could then start.
        Assert.Empty(Microphone.Devices);
        World.GoTo(AreaNames.RobotStation);
        Here.StudentManager.ExitArea();
        var game = World.FindLauncher(static launcher => launcher.ActivityConfig.RequiresMicrophone);
        World.PlacePlayer(game.Position + new Vector3(-1.5f, 0, -1));
        var stand = game.SceneObject.Require("Stand").Transform;
        var rest = stand.LocalPosition;
        Tap(PlaceOf(game.Position + new Vector3(0, 0.7f, 0)));
        Until(() => stand.LocalPosition.Y > rest.Y + 0.1f, 0.5f);
        Shot("microphone");
        // The comparison is exact, so the stand must settle on its old local position and not
        // merely near it.
        Until(() => stand.LocalPosition == rest, 3);
    }

    [Fact]
    public void PlayerStopsBesideATappedToyAndNotBehindIt()
    {
        World.GoTo(AreaNames.Formal_Garden);
        var easel = Here.Scene!.Roots.SelectMany(static root => root.GetBelow<SceneryToy>()).First(static toy => toy.SceneObject.Name == "Easel").Transform;
        var camera = Camera.Main!.Transform.Position;
        // Dropping the height keeps the direction on the ground, so the player is put two units in
        // front of the easel as seen from the camera.
        var sight = Vector3.Normalize((easel.Position - camera).SetY(0));
        World.PlacePlayer(easel.Position - sight * 2);
        // The camera may have moved with the player, so the direction of sight is taken anew, this
        // time from where the camera faces.
        sight = Vector3.Normalize(Camera.Main.Transform.Forward.SetY(0));
        Tap(PlaceOf(easel.Position + new Vector3(0, 0.7f, 0)));
        ShotAfter("beside-easel", 3);
        var fromEasel = (Child.Position - easel.Position).SetY(0);
        Assert.InRange(fromEasel.Length(), 0.5f, 1);
        // The dot product is the part of the offset that lies along the line of sight. With a
        // distance of at least 0.5 and at most 0.3 of it in depth, the player stands at least 0.4
        // to the side.
        Assert.InRange(Vector3.Dot(fromEasel, sight), -0.3f, 0.3f);
    }

    [Fact]
    public void TapOnALetterOfTheTrailBesideAToyLeadsToTheLetter()
    {
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        // More than four crumbs must exist before index 4 is read, and all of them must have
        // appeared.
        Until(static () => BreadCrumbs.Instance!.VisibleCrumbs.Count > 4 && BreadCrumbs.Instance.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        var crumb = BreadCrumbs.Instance!.VisibleCrumbs[4].Position;
        var towardsCamera = Vector3.Normalize((Camera.Main!.Transform.Position - crumb).SetY(0));
        var bucket = Here.Scene!.Roots.SelectMany(static root => root.GetBelow<SceneryToy>()).First(static toy => toy.SceneObject.Name == "Bucket").Transform;
        // The bucket now stands between the crumb and the camera, close enough to compete for the
        // tap.
        bucket.Position = crumb + towardsCamera * 0.3f;
        Tap(PlaceOf(crumb));
        // The bucket is 0.3 away from the crumb, so a player who stopped at the bucket's own
        // position would not pass the limit of 0.2.
        Until(() => Child.Position.Distance2D(crumb) < 0.2f, 6);
    }

    [Fact]
    public void ToyBehindAStarOfTheTrailDoesNotAnswerATapOnTheStar()
    {
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        Until(static () => BreadCrumbs.Instance!.VisibleCrumbs.Count > 4 && BreadCrumbs.Instance.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
        var crumb = BreadCrumbs.Instance!.VisibleCrumbs[4];
        // The direction is the reverse of the one in the test above, which puts the bucket behind
        // the crumb.
        var awayFromCamera = Vector3.Normalize((crumb.Position - Camera.Main!.Transform.Position).SetY(0));
        var bucket = All<SceneryToy>().First(static toy => toy.SceneObject.Name == "Bucket");
        bucket.Transform.Position = crumb.Position + awayFromCamera * 0.3f;
        var star = PlaceOf(crumb.Physical!.Middle);
        Shot("bucket-behind-star");
        // Proves that the toy does lie under this screen point. Without this, the toy could stay
        // quiet just because the tap missed it.
        Assert.Same(bucket, SceneryToy.Find(star));
        var hasReacted = false;
        bucket.Tapped += () => hasReacted = true;
        Tap(star);
        Until(() => Child.Position.Distance2D(crumb.Position) < 0.2f, 6);
        Assert.False(hasReacted);
    }

    [Fact]
    public void SceneryToyTakesTheTapInFrontOfAFriend()
    {
        World.GoTo(AreaNames.Kitchen);
        Here.StudentManager.ExitArea();
        World.PlacePlayer(new Vector3(-4.3f, 0, -1));
        var cake = Here.Scene!.Roots.SelectMany(static root => root.GetBelow<SceneryToy>()).First(static toy => toy.SceneObject.Name == "Cake").Transform;
        var middle = cake.Position + new Vector3(0, 0.15f, 0);
        var cook = Here.NPCManager.Get(ActorNames.Bulldog)!.Actor;
        // The cook must stand still, or he could walk out of the line between camera and cake
        // before the tap.
        cook.ActorController.StopMoving();
        var sight = Vector3.Normalize((middle - Camera.Main!.Transform.Position).SetY(0));
        // One unit further along the line of sight puts the cook on the floor directly behind the
        // cake.
        cook.ActorController.Warp(cake.Position.SetY(0) + sight, cook.Rotation);
        Frames();
        // The ray alone finds the cook, so the tap can reach the cake only if toys are considered
        // besides the ray's result.
        Assert.Same(cook, Child.Controller.GetRaycastResultAtMousePos(PlaceOf(middle)).Physical);

        Tap(PlaceOf(middle));
        ShotAfter("cake-before-friend", 0.1f);
        // The third number is a tolerance: the cake must be above 0.53 or below 0.43, which shows
        // that it is moving.
        Assert.NotEqual(0.48f, cake.Position.Y, 0.05f);
        Assert.NotSame(cook, Child.Controller.Chosen);
    }

    [Fact]
    public void TeddyHopsWhenItIsTappedAndThePlayerDoesNotGoToBed()
    {
        World.GoTo(AreaNames.Bedroom);
        World.PlacePlayer(new Vector3(-0.8f, 0, -0.8f));
        var teddy = All<SceneryToy>().First(static toy => toy.SceneObject.Name == "Teddy");
        var rest = teddy.Transform.Position;
        Tap(PlaceOf(teddy.FindMiddle()));
        // The second tap has to come during the hop, when the place of the feet no longer shows
        // the toy at rest.
        Until(() => teddy.Transform.Position.Y > rest.Y + 0.1f, 0.5f);
        // The second tap is on its feet, which are higher now.
        Tap(PlaceOf(teddy.FindMiddle() with { Y = rest.Y + 0.05f }));
        // Checked during the whole time and not just at the end, so a choice that is made and
        // dropped again also fails.
        WaitChecking(4, static () => Assert.Null(Child.Controller.Chosen));
        Shot("teddy");
        Assert.Equal(rest, teddy.Transform.Position);
    }

    [Fact]
    public void TapOnSceneryHidesTheWordOfSomethingFarInFrontOfIt()
    {
        World.GoTo(AreaNames.Kitchen);
        Here.StudentManager.ExitArea();
        World.PlacePlayer(new Vector3(-0.7f, 0, -1));
        ShotAfter("banana", 1.5f);
        // The word has to be there first, or its absence after the tap would mean nothing.
        Assert.True(Shows("banana"));
        // A fixed point in the kitchen and not a looked-up object, so it has to follow if the
        // stove is moved.
        var stove = new Vector3(-1.7f, 0.6f, 2.2f);
        Tap(PlaceOf(stove));
        ShotAfter("stove", 0.5f);
        Assert.False(Shows("banana"));
    }

    [Fact]
    public void TapOnSceneryShowsItsWordAndHidesThatOfItsNeighbourUntilTheNextPress()
    {
        World.GoTo(AreaNames.Kitchen);
        Here.StudentManager.ExitArea();
        World.PlacePlayer(new Vector3(-2.3f, 0, -1));
        Assert.True(ShowsAFruit());

        var cake = new Vector3(-2.3f, 0.6f, 0.45f);
        var heard = new List<FMODEvent>();
        FMODEvent.EventAdded += heard.Add;
        Tap(PlaceOf(cake));
        Until(static () => Shows("cake"), 1);
        // HasProgrammerSounds is tested first because it guards the access to the first entry. The
        // clip's name tells which word was spoken.
        Assert.Contains(heard, static sound => sound.HasProgrammerSounds && sound.ProgrammerSoundsData[0].Data is AudioClip { Name: "Cake" });
        // No press happens in this time, so the neighbours' words must stay hidden however long
        // the player stands near them.
        Wait(6);
        Assert.False(ShowsAFruit());
        // The next press means something else.
        Tap(PlaceOf(Child.Position - Vector3.UnitZ * 0.2f));
        Until(ShowsAFruit, 2);

        // The player walks up to what is tapped, and so comes near its neighbours.
        World.PlacePlayer(new Vector3(-2.3f, 0, -3.5f));
        Tap(PlaceOf(cake));
        Wait(3);
        // The player started at Z -3.5, so this proves a walk of more than 1.5 towards the cake
        // before the words are checked.
        Assert.True(Child.Position.Z > -2);
        Assert.False(ShowsAFruit());

        static bool ShowsAFruit() => Shows("apple") || Shows("banana");
    }

    /// <summary>The hopping alone is easily overlooked, above all where the player can't get to the toy.</summary>
    [Theory]
    [InlineData("Boat", "boat", "Boat")]
    [InlineData("Crab", "crab", "Crab")]
    [InlineData("DuckFamily", "ducks", "Ducks")]
    [InlineData("FrogPond", "frog", "Frog")]
    [InlineData("Shell", "shell", "Shell")]
    [InlineData("Starfish", "starfish", "Starfish")]
    public void ToyAtTheShoreSaysItsWordWhenItIsTapped(string name, string word, string recording)
    {
        // The name finds the scene object, the word is what must be shown, and the recording is
        // the exact name of the audio clip. They can differ, as with FrogPond, which says "frog".
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        var toy = All<SceneryToy>().First(toy => toy.SceneObject.Name == name);
        World.PlacePlayer(new Vector3(toy.FindMiddle().X - 1.5f, 0, 0));
        var heard = new List<FMODEvent>();
        // Listening starts before the tap, so that a sound that begins at once is not missed.
        FMODEvent.EventAdded += heard.Add;
        Tap(PlaceOf(toy.FindMiddle()));
        Until(() => Shows(word), 1);
        ShotAfter(word, 0.5f);
        Assert.Contains(heard, sound => sound.HasProgrammerSounds && sound.ProgrammerSoundsData[0].Data is AudioClip clip && clip.Name == recording);
        ShotAfter(word + "-later", 1.2f);
    }

    [Fact]
    public void ToyTakesTheTapInFrontOfAProp()
    {
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        var scarecrow = All<SceneryToy>().First(static toy => toy.SceneObject.Name == "Scarecrow");
        World.PlacePlayer(scarecrow.FindMiddle().SetY(0) + new Vector3(-0.9f, 0, -1.6f));
        // Kept from before the first tap, because the middle moves with the hop and the second tap
        // is meant for the resting place.
        var resting = scarecrow.FindMiddle();
        var middle = PlaceOf(resting);
        // The ray hits the prop, so the toy has to win against it for the checks below to hold.
        Assert.IsType<NewInteractiveObject>(Child.Controller.GetRaycastResultAtMousePos(middle).Physical);
        // It still hops, so the prop behind it can be seen where it stood.
        const float LastHopSeconds = 1.1f;
        Tap(middle);
        WaitChecking(LastHopSeconds, static () => Assert.Null(Child.Controller.Chosen));
        Tap(PlaceOf(resting));
        WaitChecking(3, static () => Assert.Null(Child.Controller.Chosen));
        Assert.False(Shows("corn"));
    }

    [Fact]
    public void PropThatIsSeenBesideTheArmsOfAToyTakesTheTap()
    {
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        var scarecrow = All<SceneryToy>().First(static toy => toy.SceneObject.Name == "Scarecrow");
        World.PlacePlayer(scarecrow.FindMiddle().SetY(0) + new Vector3(-0.9f, 0, -1.6f));
        var belowArm = PlaceOf(scarecrow.FindMiddle() + new Vector3(0.27f, -0.27f, 0));
        InputFeed.Move(belowArm);
        Shot("below-arm");
        // Starts the hop directly, without a tap that could itself choose something.
        scarecrow.React();
        Wait(0.15f);
        // Find still returns the toy for this point although the prop is what is seen there. Being
        // found is therefore not enough to take the tap.
        Assert.Same(scarecrow, SceneryToy.Find(belowArm));
        var prop = Assert.IsType<NewInteractiveObject>(Child.Controller.GetRaycastResultAtMousePos(belowArm).Physical);
        Tap(belowArm);
        Until(() => Child.Controller.Chosen == prop, 1);
    }

    [Fact]
    public void TapOnThePathBesideTheSailOfABoatLeadsThere()
    {
        World.GoTo(AreaNames.Observatory);
        Here.StudentManager.ExitArea();
        var boat = All<SceneryToy>().First(static toy => toy.SceneObject.Name == "Boat");
        World.PlacePlayer(boat.FindMiddle() with { X = boat.FindMiddle().X - 2, Y = 0, Z = -3 });
        Wait(1);
        var hasReacted = false;
        boat.Tapped += () => hasReacted = true;
        var path = FindPathInRectangleOfTheBoat();
        InputFeed.Move(path);
        Shot("beside-sail");
        // Taken just before the tap, so the distance below measures only the walk that the tap
        // caused.
        var start = Child.Position;
        Tap(path);
        Wait(2);
        Assert.False(hasReacted);
        Assert.InRange(Child.Position.Distance2D(start), 0.5f, 20);

        // A tap close to the mast still means the boat.
        var besideMast = FindPathInRectangleOfTheBoat();
        // The point starts out as missed and moves right one pixel at a time, so the loop ends on
        // the first point that still counts as the boat.
        while (SceneryToy.IsMissed(besideMast))
            besideMast.X++;
        Tap(besideMast);
        // The flag was still false after the tap on the path, so only this second tap can have set
        // it.
        Assert.True(hasReacted);

        // Scans the window column by column in steps of 8 pixels and returns the first point where
        // Find names the boat but IsMissed says that the tap goes past it. It throws if there is
        // none, so a moved boat is reported as such.
        Vector2 FindPathInRectangleOfTheBoat()
        {
            const int Step = 8;
            for (var x = 0; x < Window.Width; x += Step)
            {
                for (var y = 0; y < Window.Height; y += Step)
                {
                    var point = new Vector2(x, y);
                    var ground = Child.Controller.GetRaycastResultAtMousePos(point);
                    // The ray must hit plain ground more than 1 from the player, so that a walk
                    // there can be measured, and within 0.1 of a place the player can reach. The
                    // pattern comes first because HitInfo is read only after a hit.
                    var isFarPath = ground is { HitSomething: true, Physical: null } && ground.HitInfo.Point.Distance2D(Child.Position) > 1
                        && Navigation.NearestPoint(ground.HitInfo.Point, 0.1f, Child.Controller.Agent.AreaMask, out _);
                    if (isFarPath && SceneryToy.Find(point) == boat && SceneryToy.IsMissed(point))
                        return point;
                }
            }

            throw new InvalidOperationException("The boat is not in front of the path.");
        }
    }

    /// <summary>A child who steers the player reads the words of what the player passes.</summary>
    [Fact]
    public void WordsAppearAgainWhenAPressOnAToySteersThePlayerAwayFromIt()
    {
        World.GoTo(AreaNames.Kitchen);
        Here.StudentManager.ExitArea();
        World.PlacePlayer(new Vector3(-0.7f, 0, -1));
        Until(static () => Shows("banana"), 2);
        var stove = new Vector3(-1.7f, 0.6f, 2.2f);
        InputFeed.Move(PlaceOf(stove));
        InputFeed.Press();
        Wait(1);
        Assert.False(Shows("banana"));
        // The pointer moves while it is still pressed, so the word has to return within the same
        // press. The release comes only after that.
        InputFeed.Move(PlaceOf(Child.Position - Vector3.UnitZ * 0.2f));
        Until(static () => Shows("banana"), 2);
        InputFeed.Release();
    }

    /// <summary>The camera of the hub follows the player, so a finger that is held still leads on.</summary>
    [Fact]
    public void FingerThatIsHeldOnAToyLeadsThePlayerPastIt()
    {
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        // The area may hold several starfish, so the one nearest to X 10.8 is taken.
        var starfish = All<SceneryToy>().Where(static toy => toy.SceneObject.Name == "Starfish").MinBy(static toy => MathF.Abs(toy.FindMiddle().X - 10.8f))!;
        World.PlacePlayer(starfish.FindMiddle().SetY(0) - Vector3.UnitX * 3);
        Wait(1);
        // The screen point is computed once and the pointer then stays there, while the view moves
        // on beneath it.
        InputFeed.Move(PlaceOf(starfish.FindMiddle()));
        InputFeed.Press();
        Wait(6);
        InputFeed.Release();
        // The player began 3 to the left of the starfish and must end at least 1 to the right, a
        // way of 4 or more.
        Assert.InRange(Child.Position.X - starfish.FindMiddle().X, 1, 20);
    }

    /// <summary>The camera of the hub follows the player, who walks to the hive.</summary>
    [Fact]
    public void TapOnSceneryHidesTheWordOfItsNeighbourWhileThePlayerWalksThere()
    {
        const float WalkSeconds = 5;
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        var hive = new Vector3(22.6f, 0, 9.8f);
        // The player stops on the left of the hive and must not hide the bee there.
        var bee = LearningObjects.Where(static thing => thing.Word == "Bee").MinBy(thing => Vector3.Distance(thing.Position, hive))!;
        // Moves the bee to the hive's right side, near enough for its word to show if nothing
        // suppressed it.
        bee.Position = hive + new Vector3(0.8f, 0, -0.2f);
        World.PlacePlayer(hive - new Vector3(1, 0, 4));
        Tap(PlaceOf(hive + new Vector3(0, 0.1f, 0)));
        ShotAfter("hive", 0.3f);
        // The check runs through the whole walk, because the bee's word could appear for a moment
        // as the player comes near.
        WaitChecking(WalkSeconds, static () => Assert.False(Shows("bee")));
        // A tap right beside the player's feet is a new press that means no scenery, so the word
        // may come back.
        Tap(PlaceOf(Child.Position - Vector3.UnitZ * 0.2f));
        Until(static () => Shows("bee"), 2);
        ShotAfter("bee", 0.5f);
    }
}
