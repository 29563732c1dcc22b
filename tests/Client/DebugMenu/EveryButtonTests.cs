using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Client;
using Client.Activities;
using Client.Areas;
using Client.Screens;
using Client.Sequences.GrowthMindset;
using Client.Sequences.RewardSticker;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Utility;
using Client.UIs.DebugMenu;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.DebugMenu;

public sealed partial class EveryButtonTests : DebugMenuTestBase
{
    private const int LongListElements = 2 * MenuDrawer.ButtonsPerPage;
    private const int PressesPerLongList = 3;

    /// <summary>The pages of the World edition that no button opens, because they are empty.</summary>
    private static readonly MenuState[] PagesWithoutButton =
    [
        MenuState.SpellFighting, MenuState.RobotTalkSelect, MenuState.ChunkProgression, MenuState.AdvanceChunkOptions, MenuState.ModifyChunkMasteries,
        MenuState.StageQuests, MenuState.StageProgression,
    ];

    /// <summary>Buttons that leave their page, and are therefore pressed after its others.</summary>
    private static readonly string[] PressedLast = ["Go to Area", "Back to LJ Home menu"];

    private readonly HashSet<(string Page, string Label)> _pressed = [];
    private readonly Dictionary<string, int> _longListPresses = [];
    private readonly HashSet<MenuState> _visited = [];
    private readonly List<string> _errors = [];
    private int _endedActivities;

    private static string PageName =>
        DebugMenuDialogueItems.DialogueIsRunning() ? "Dialogue" : ActivityManager.Instance!.Current?.Type.ToString() ?? Drawer.State.ToString();

    [Fact]
    public void DebugMenuInTheWorldLogsErrorsForOnlyTwoButtons()
    {
        TutorDriver.SayIntoMicrophone("apple");
        OpenMenu(Product.WrenfoldWorld);
        Press("FastTravel", "World", "Back [1]");

        PressEveryButton();

        Assert.True(_errors.Count == 2, string.Join('\n', _errors));
        Assert.StartsWith("Throw exception", _errors[0]);
        Assert.StartsWith("Log error", _errors[1]);
        Assert.Equal(Enum.GetValues<MenuState>().Where(static page => page < MenuState.TeacherPlatform).Except(PagesWithoutButton), _visited.Order());
    }

    [Fact]
    public void DebugMenuInTheClassroomWorksWithoutErrors()
    {
        OpenMenu(Product.WrenfoldTeacherPlatform);
        PressEveryButton();

        Press("Show All Courses", "LevelDebugger");
        foreach (var label in new[] { "Run Language Checks", "Run Phonics Revisions" })
            RunLevelDebugger(label);

        Assert.True(_errors.Count == 0, string.Join('\n', _errors));
        Assert.Equal(Enum.GetValues<MenuState>().Where(static page => page >= MenuState.TeacherPlatform), _visited.Order());
    }

    /// <summary>Matches the parts of a label that change with the state of its button.</summary>
    [GeneratedRegex(@"[✔✘✓]|-->|<--|True|False|\[\d+\]| is .*|:\s.*")]
    private static partial Regex ChangingParts();

    private void PressEveryButton()
    {
        const int MostPresses = 1000;
        for (var press = 0; press < MostPresses; press++)
        {
            _visited.Add(Drawer.State);
            var label = TakeUnpressedButton() ?? TakeExitButton();
            if (label == null)
                return;
            Press(label);
            Settle();
            _errors.AddRange(TakeErrors().Select(error => $"{label}: {error}"));
        }

        Assert.Fail($"The menu still has buttons after {MostPresses} presses.");
    }

    /// <summary>Turns to the first button of the open page that has not been pressed yet, and counts it as pressed.</summary>
    /// <remarks>Of a long list, only <see cref="PressesPerLongList"/> buttons are taken.</remarks>
    private string? TakeUnpressedButton()
    {
        Drawer._page = 0;
        Buttons();
        var elementCount = Drawer._buttonsDrawnThisFrame;
        var list = $"{PageName} {elementCount}";
        if (elementCount > LongListElements && _longListPresses.GetValueOrDefault(list) >= PressesPerLongList)
            return null;

        for (var page = 0; page * MenuDrawer.ButtonsPerPage < elementCount; page++)
        {
            Drawer._page = page;
            var candidates = Buttons().Where(static button => button is { IsEnabled: true, IsInFooter: false }).Select(static button => button.Label);
            foreach (var label in candidates.OrderBy(PressedLast.Contains))
            {
                if (!_pressed.Add((PageName, ChangingParts().Replace(label, "").Trim())))
                    continue;
                _longListPresses[list] = _longListPresses.GetValueOrDefault(list) + 1;
                return label;
            }
        }

        return null;
    }

    /// <summary>Turns to the first button that leaves the open page. Activities are quit and completed by turns.</summary>
    private string? TakeExitButton()
    {
        Drawer._page = 0;
        var labels = Labels();
        if (labels.Contains("Quit Activity"))
            return _endedActivities++ % 2 == 0 ? "Quit Activity" : "'Complete' Activity";
        return labels.Find(static label => label is "Quit Dialogue" or "Cancel") ?? labels.Find(static label => label.StartsWith("Back ["));
    }

    /// <summary>Waits until a button's effect has ended, and closes the screen that it has opened.</summary>
    private void Settle()
    {
        Wait(0.5f);
        Until(static () => !AreaManager.InTransition && !GrowthMindsetSequence.IsRunning && !RewardStickerSequence.IsRunning);
        Until(static () => ActivityManager.Instance!.Current is null or { IsMainLoopRunning: true, IsQuiting: false });
        if (WrenfoldApp.IsWorld && ActivityManager.Instance!.Current == null && ScreenManager.Current is not GameWorldRuntime)
            ScreenManager.Back(ScreenManager.Current!);
    }

    /// <summary>Runs a command of the level debugger on all lessons, and checks that its activities are named after them.</summary>
    private void RunLevelDebugger(string label)
    {
        var navigation = TeacherPlatform.Instance!.Navigation;
        var lessons = CollectionManager.CourseCollection.SelectMany(static course => course.GetAllLessons()).ToList();
        navigation.NavigateTo(new NavigationPackage { Section = Section.LevelLessonSelect, LessonCollectionNode = new() { Title = "All", Lessons = lessons } });
        Until(() => !navigation.IsNavigating);
        Press(label);
        Until(static () => ActivityManager.Instance!.Current is { IsMainLoopRunning: true });

        // The activities are all alike, so each is named after its lesson.
        var lessonNames = lessons.Select(static lesson => lesson.FullDisplayName).ToList();
        Assert.All(navigation.CurrentNavigationPackage!.Activities!, activity => Assert.Contains(activity.Name, lessonNames));
        TeacherPlatform.Instance.OpenDefaultSection(shouldClearBreadCrumbs: true);
        Until(() => !navigation.IsNavigating && ActivityManager.Instance!.Current == null);
    }
}
