using System;
using System.Linq;
using System.Numerics;
using Backend;
using Client.Account;
using Client.Physicals;
using Client.StickerBook;
using Newtonsoft.Json.Linq;
using Tech.Flow;
using Tech.General;
using Tech.Pellora;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Accounts;

/// <summary>Tests that what several programs do for one account adds up, while this one stays open.</summary>
public sealed class SharedRecordsTests : AccountTestBase
{
    private Account Child => Backend.Accounts["child"];

    private JToken Sticker => Child.List("world", "StickerbookEntries")[0];

    private JToken Figure => Child.Data["world"]!["User"]!["Avatar"]!;

    private int Coins
    {
        get => World.FlagStore.GetValue(InGameFlags.Coins, 0);
        set => World.FlagStore.Set(InGameFlags.Coins, value);
    }

    /// <summary>Coins are earned elsewhere before this program can post its own, which takes longer during an outage.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void CoinsEarnedInTwoProgramsAddUp(bool isOutage)
    {
        ConnectAndSettle();
        var shown = 0;
        World.FlagStore.Updated += () => shown = Coins;
        if (isOutage)
            Backend.Faults.Add("POST world/api/InGameFlags", "503");
        Coins += 50;
        Pass(isOutage ? 5 : 1);
        FlagRecord(InGameFlags.Coins)["Value"] = 1000;
        Backend.Faults.Mend();
        Pass(20);
        Assert.Equal(1050, Child.Flag((int)InGameFlags.Coins));
        Assert.Equal(1050, shown);

        FlagRecord(InGameFlags.Coins)["Value"] = 2000;
        Coins -= 100;
        World.Flush();
        Assert.Equal(1900, Child.Flag((int)InGameFlags.Coins));
        AllowErrors("^Http Error");
    }

    /// <summary>The backend stores the coins, but does not confirm it.</summary>
    [Theory]
    [InlineData("cut", 0)]
    [InlineData("done", 500)]
    [InlineData("done", 502)]
    [InlineData("done", 504)]
    [InlineData("done", 507)]
    public void CoinsCountOnceIfTheirConfirmationIsLost(string fault, int status)
    {
        ConnectAndSettle();
        Backend.Faults.Add("POST world/api/InGameFlags", fault, status, times: 1);
        Coins += 50;
        Pass(4);
        Coins += 10;
        Pass(10);
        Assert.Equal(SampleCoins + 60, Child.Flag((int)InGameFlags.Coins));
        Assert.Equal(SampleCoins + 60, Coins);
        AllowErrors("^Http Error");
    }

    /// <summary>The backend stores the coins without confirming it, and turns away the last attempt to send them before the program ends.</summary>
    [Fact]
    public void CoinsCountOnceIfTheProgramEndsWithoutTheirConfirmation()
    {
        ConnectAndSettle();
        Backend.Faults.Add("POST world/api/InGameFlags", "done", 500, times: 1);
        Backend.Faults.Add("POST world/api/InGameFlags", "503");
        Coins += 50;
        Pass(3.75f);
        World.Flush();
        Assert.Equal(2, Backend.Requests.Count(static request => request is { Method: "POST", Address: "world/api/InGameFlags", Status: >= 500 }));
        Backend.Faults.Mend();
        ConnectAndSettle();
        Assert.Equal(SampleCoins + 50, Coins);
        Assert.Equal(SampleCoins + 50, Child.Flag((int)InGameFlags.Coins));
        AllowErrors("^Http Error");
    }

    /// <summary>Two windows have asked for the coins, and both handle the answers only after the backend has stalled or the computer has slept.</summary>
    [Fact]
    public void CoinsEarnedInTwoProgramsAddUpAfterAStall()
    {
        const float StallSeconds = 12;
        // With this seed, the random pauses of the two windows are more than a second apart.
        Rand.Seed(8);
        ConnectAndSettle();
        var outbox = new Outbox(World.HttpClient, "second");
        var secondWindow = new InGameFlagStore(outbox);
        Run(secondWindow.Initialise());
        outbox.Start();
        Pass(5);
        Coins += 50;
        secondWindow.Set(InGameFlags.Coins, SampleCoins + 50);
        Frames(1, 3);
        Until(static () => TaskExtensions.IsAnyPending);
        OpenRequests.WaitForAll();
        Frames(1, StallSeconds);
        Pass(20);
        Assert.Equal(SampleCoins + 100, Child.Flag((int)InGameFlags.Coins));
    }

    [Fact]
    public void CoinsAreSentAlthoughEveryAnswerTakesLong()
    {
        const float AnswerSeconds = 3;
        ConnectAndSettle();
        Coins += 50;
        for (var answer = 0; answer < 10; answer++)
        {
            Frames(1, AnswerSeconds);
            OpenRequests.WaitForAll();
        }

        Assert.Equal(SampleCoins + 50, Child.Flag((int)InGameFlags.Coins));
    }

    [Fact]
    public void CoinsAreSentAlthoughTheCounterFailsToShowThem()
    {
        ConnectAndSettle();
        World.FlagStore.Updated += static () => throw new InvalidOperationException("The counter is broken.");
        FlagRecord(InGameFlags.Coins)["Value"] = 1000;
        Coins += 50;
        Pass(5);
        ClaimErrors("The counter is broken");
        Assert.Equal(1050, Child.Flag((int)InGameFlags.Coins));
    }

    [Fact]
    public void StickerKeepsItsPlaceAndItsPointsFromElsewhere()
    {
        ConnectAndSettle();
        var points = (int)Sticker["Progression"]!;
        var tracker = new PlayerStickerTracker(World.StickerBooks);
        var id = (string)Sticker["Key"]!;
        Sticker["Progression"] = points + 5;
        Sticker["Page"] = 3;
        Child.List("world", "StickerbookEntries")[1]["Progression"] = points + 5;
        tracker.AddProgression(new() { [id] = 1 });
        Pass(2);
        Assert.Equal(points + 6, (int)Sticker["Progression"]!);
        Assert.Equal(points + 6, tracker.All[id].Progression);
        Assert.Equal(3, (int)Sticker["Page"]!);

        // The second sticker is saved so soon after the first one that the account is not read again.
        tracker.AddProgression(new() { [id] = 0 });
        Pass(0.5f);
        var second = Child.List("world", "StickerbookEntries")[1];
        tracker.AddProgression(new() { [(string)second["Key"]!] = 1 });
        Pass(2);
        Assert.Equal(points + 6, tracker.All[(string)second["Key"]!].Progression);

        // The child moves it here after somebody has moved it elsewhere.
        Sticker["Page"] = 4;
        Move(7);
        Assert.Equal(7, (int)Sticker["Page"]!);
        Assert.Equal(points + 6, (int)Sticker["Progression"]!);

        // The last move can't be sent before the program ends, but is still newer than the one that it has replaced.
        Sticker["Page"] = 5;
        tracker.AddProgression(new() { [id] = 1 });
        Pass(2);
        Backend.Faults.Add("POST world/api/StickerbookEntries", "503");
        Move(9);
        World.Close();
        Backend.Faults.Mend();
        Connect();
        Pass(2);
        Assert.Equal(9, (int)Sticker["Page"]!);
        AllowErrors("^Http Error");

        void Move(int page)
        {
            tracker.All[id].Page = page;
            tracker.SavePlayerStickers(new() { [id] = tracker.All[id] });
            Pass(2);
        }
    }

    /// <summary>The sticker is moved on its page here, and to another page elsewhere, so each program changes other members of the record.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void StickerMovedInTwoProgramsLandsWhereOneOfThemHasPutIt(bool isSentAtTheNextStart)
    {
        ConnectAndSettle();
        var page = (int)Sticker["Page"]!;
        var sticker = World.StickerBooks.StickerbookEntries[0];
        if (isSentAtTheNextStart)
            Backend.Faults.Add("POST world/api/StickerbookEntries", "503");
        sticker.Position = new Vector2(11, 22);
        World.StickerBooks.Save(sticker);
        if (isSentAtTheNextStart)
        {
            Pass(2);
            World.Close();
            Backend.Faults.Mend();
        }

        Sticker["Page"] = page + 1;
        if (isSentAtTheNextStart)
            Connect();
        Pass(2);

        Assert.Equal(isSentAtTheNextStart ? page + 1 : page, (int)Sticker["Page"]!);
        Assert.Equal(isSentAtTheNextStart, (float)Sticker["PositionX"]! != 11);
        AllowErrors("^Http Error");
    }

    /// <summary>A sticker gains a point shortly after the stickers were read for another one, so that they are not read again.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void PointsOfSeveralStickersInARowAddUpWithThoseFromElsewhere(bool isConfirmationLost)
    {
        ConnectAndSettle();
        var tracker = new PlayerStickerTracker(World.StickerBooks);
        var other = Child.List("world", "StickerbookEntries")[1];
        var id = (string)other["Key"]!;
        var points = (int)other["Progression"]! + 100;
        other["Progression"] = points;
        tracker.AddProgression(new() { [(string)Sticker["Key"]!] = 1 });
        Pass(0.5f);
        if (isConfirmationLost)
            Backend.Faults.Add("POST world/api/StickerbookEntries", "done", 500, times: 1);
        tracker.AddProgression(new() { [id] = 1 });
        Pass(5);
        Assert.Equal(points + 1, (int)Child.List("world", "StickerbookEntries")[1]["Progression"]!);
        Assert.Equal(points + 1, tracker.All[id].Progression);
        AllowErrors("^Http Error");
    }

    [Fact]
    public void FigureKeepsWhatWasChangedElsewhere()
    {
        ConnectAndSettle();
        Figure["Name"] = "Ann";
        Figure["EyeValue"] = 0.75f;
        Save(static look => look.SkinValue = 1);
        Save(static look => look.EyeValue = 0);
        Assert.Equal(["Ann", "1", "0"], new[] { "Name", "SkinValue", "EyeValue" }.Select(member => Figure[member]!.ToString()));

        void Save(Action<StudentData> change)
        {
            change(World.Avatar.StudentData);
            World.Avatar.Save(World.Avatar.StudentData);
            Pass(2);
        }
    }

    /// <summary>The backend stores a change of the figure without confirming it, and the child takes the change back.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void FigureCanBeChangedBackAlthoughTheConfirmationIsLost(bool endsBefore)
    {
        ConnectAndSettle();
        var skin = World.Avatar.StudentData.SkinValue;
        Backend.Faults.Add("POST world/api/Avatars", "done", 500, times: 1);
        Save(skin + 1);
        Pass(1.5f);
        if (endsBefore)
            Backend.Faults.Add("POST world/api/Avatars", "503");
        Save(skin);
        Pass(2);
        if (endsBefore)
        {
            World.Close();
            Backend.Faults.Mend();
            ConnectAndSettle();
        }

        Assert.Equal(skin, (float)Figure["SkinValue"]!);
        AllowErrors("^Http Error");

        void Save(float value)
        {
            World.Avatar.StudentData.SkinValue = value;
            World.Avatar.Save(World.Avatar.StudentData);
        }
    }

    /// <summary>A setting that is chosen here replaces the one that was chosen elsewhere, even if this program has known it already.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void SettingChosenLastWins(int floor)
    {
        ConnectAndSettle();
        World.FlagStore.Set(InGameFlags.Floor, 1);
        Pass(5);
        FlagRecord(InGameFlags.Floor)["Value"] = 3;
        World.FlagStore.Set(InGameFlags.Floor, floor);
        Pass(5);
        Assert.Equal(floor, Child.Flag((int)InGameFlags.Floor));
    }

    [Fact]
    public void CourseChosenLastWins()
    {
        Choose(Product.WrenfoldTeacherPlatform);
        Connect("teacher");
        var classroom = Pellora.ClassroomService!;
        var hill = classroom.School.School!.Classes![1];
        Wait(classroom.SwitchClass(hill));
        Pass(2);
        var stored = Backend.Accounts["teacher"].Data["classroom"]!["School"]!["Classes"]![1]!;
        stored["Name"] = "New name";
        stored["CourseId"] = Guid.NewGuid();
        var course = Guid.NewGuid();
        _ = new Coroutine(() => classroom.SelectedClass!.UpdateCourse(course));
        Pass(2);
        stored = Backend.Accounts["teacher"].Data["classroom"]!["School"]!["Classes"]![1]!;
        Assert.Equal((course.ToString(), "New name"), ((string?)stored["CourseId"], (string?)stored["Name"]));
    }

    /// <summary>Signs in, and waits until the records are no longer new and the account knows the languages in use.</summary>
    private void ConnectAndSettle()
    {
        Connect();
        Pass(5);
    }

    private JToken FlagRecord(InGameFlags flag) => Child.List("world", "InGameFlags").Single(known => (int)known["Key"]! == (int)flag);
}
