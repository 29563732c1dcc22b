/*
 * Prints lesson plans through a shell script that stands in for the "lp" command, and checks what
 * reaches it and what the teacher sees afterwards. A test first calls UsePrinter, which puts the
 * script at the front of PATH, then enters, opens a plan, prints and waits. The script runs as a
 * process of its own, so it and the test exchange results through files in the temporary folder.
 * PATH belongs to the whole process and is put back in Dispose.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;
using Client.Classroom.Curriculum;
using Client.Localisation;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Sections.DIYLessons;
using Client.TeacherPlatform.Sections.LessonPreview;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;

namespace Tests.Classroom;

public sealed partial class PrintingTests : ClassroomTestBase
{
    private readonly string _folder;
    /// <summary>
    /// Read before a test changes it, and needed twice: to extend PATH in UsePrinter and to restore
    /// it in Dispose.
    /// </summary>
    private readonly string? _searchPath = Environment.GetEnvironmentVariable("PATH");

    public PrintingTests() => _folder = Own(new TemporaryFolder()).Path;

    public override void Dispose()
    {
        // Later tests in this process would otherwise still find the script of this one.
        Environment.SetEnvironmentVariable("PATH", _searchPath);
        base.Dispose();
    }

    [Fact]
    public void LessonPlanIsPrintedOnA4()
    {
        // Quotes, a semicolon, a command substitution, an ampersand and something like an option:
        // a shell would split or run this name, but it must arrive as one unchanged argument.
        const string Name = "Ann's \"cows\"; $(touch pwned) & -t";
        // Writes one argument per line. The empty loop leaves the last argument in "file", and the
        // copy gives the document a name the test knows.
        UsePrinter("""
            printf '%s\n' "$@" > arguments
            # The last argument is the document.
            for file; do :; done
            [ -z "$WRENFOLD_SHOTS" ] || cp "$(dirname "$file")"/*.png "$WRENFOLD_SHOTS"
            cp "$file" document.pdf
            """);
        EnterAsGuest();
        // The four extra activities make the plan long enough for the two pages expected below.
        OpenPlan(Name, [.. Lessons[0].DigitalActivities, .. Lessons[1].DigitalActivities.Take(4)]);
        Print();
        UntilPrinted();

        var arguments = File.ReadAllLines(Path.Combine(_folder, "arguments"));
        // The last argument is left out, as it is the path of the document.
        Assert.Equal(["-t", Name, "-o", "media=A4", "-o", "fit-to-page"], arguments[..^1]);
        // Latin-1 turns each byte into one character, so the binary parts of the document cannot
        // upset the search.
        var document = Encoding.Latin1.GetString(File.ReadAllBytes(Path.Combine(_folder, "document.pdf")));
        Assert.Equal(2, A4Page().Count(document));

        AssertPagesAreDrawn();
    }

    [Fact]
    public void LessonPlanIsPrintedOnceIfTheButtonIsPressedTwice()
    {
        // Notes each call in a line, then keeps the first print busy until the test writes
        // "finish". The loop also ends when "calls" disappears with the folder, so a failed test
        // leaves no script running.
        UsePrinter("""
            echo called >> calls
            while [ -e calls ] && [ ! -e finish ]; do sleep 0.02; done
            """);
        EnterAsGuest();
        OpenPlan("Lesson 1", Lessons[0].DigitalActivities);
        Print();
        Print();
        // Proves that the first print was still going on when the button was pressed again.
        Assert.True(LessonPreviewPrinter.IsDisplayingPrintPreview);
        File.WriteAllText(Path.Combine(_folder, "finish"), "");
        UntilPrinted();
        Assert.Single(File.ReadAllLines(Path.Combine(_folder, "calls")));
    }

    [Fact]
    public void LessonPlanCanBeUsedAfterItWasPrinted()
    {
        UsePrinter("exit 0");
        EnterAsGuest();
        OpenPlan("Lesson 1", Lessons[0].DigitalActivities);
        Print();
        UntilPrinted();
        // Capturing the pages must not leave the camera with another scale or target, or the page
        // would no longer be shown properly.
        Assert.Equal(1, Platform.CanvasScale);
        Assert.Equal(GameCanvas.RenderTexture, Platform.Layout.Camera.Target);
        Open("ReadMoreButton");
        Assert.IsType<ActivityInfoPopup>(BasePopup.CurrentlyDisplayed);
    }

    [Fact]
    public void LessonPlanOpensInAViewerWithoutAPrinter()
    {
        string? opened = null;
        // Stands in for the system's viewer and reports success, so the failed print counts as
        // handled.
        AddressOpener = address =>
        {
            opened = address;
            return true;
        };
        UsePrinter("exit 1");
        EnterAsGuest();
        OpenPlan("Lesson 1", Lessons[0].DigitalActivities);
        Print();
        UntilPrinted();
        // LocalPath turns the file address back into a path. If no address was opened, the null
        // makes this line throw.
        Assert.NotEmpty(A4Page().Matches(Encoding.Latin1.GetString(File.ReadAllBytes(new Uri(opened!).LocalPath))));
    }

    /// <summary>
    /// Unlike the test above, this one sets no AddressOpener, and expects exactly one error in the
    /// log as well as a message on the screen.
    /// </summary>
    [Fact]
    public void TeacherLearnsThatALessonPlanCouldNotBePrinted()
    {
        UsePrinter("exit 1");
        EnterAsGuest();
        OpenPlan("Lesson 1", Lessons[0].DigitalActivities);
        Print();
        UntilPrinted();
        Assert.Contains("was not printed", Assert.Single(TakeErrors()));
        Frames();
        Assert.Contains(SceneObject.AllOf<UiText>(), static text => text.Text == Strings.Common.Error.Occurred);
    }

    /// <summary>
    /// A4 in points of 1/72 inch: 210 mm are about 595 and 297 mm about 842. Each page has such an
    /// entry, so the matches count the pages.
    /// </summary>
    [GeneratedRegex(@"/MediaBox \[0 0 595 842\]")]
    private static partial Regex A4Page();

    /// <summary>Fails unless the first page begins with the title, and both pages end with a white margin below whole cards.</summary>
    private static void AssertPagesAreDrawn()
    {
        // Without a window nothing is drawn, and the pages stay transparent.
        if (!HasWindow)
            return;
        var pages = Enumerable.Range(0, 2).Select(ReadPage).ToList();
        // The title must colour more than 0.5% of the top 8% of the page.
        Assert.True(InkIn(pages[0], 0, 0.08f) > 0.005f);
        Assert.All(pages, static page => Assert.True(InkIn(page, 0, 1) > 0.01f));
        // One pixel that is not white in the lowest 0.5% fails this, as a card cut off at the
        // page's end would cause.
        Assert.All(pages, static page => Assert.Equal(0, InkIn(page, 0.995f, 1)));
    }

    private static Texture ReadPage(int number) =>
        Texture.Decode(File.ReadAllBytes(LessonPreviewPrinter.UnformattedTargetImagePath.Replace("{0}", number.ToString())));

    /// <summary>The share of a page's pixels that are not white, between two heights. These are fractions of the page, measured from its top.</summary>
    private static float InkIn(Texture page, float start, float end)
    {
        // Row 0 is the lowest, so the heights are turned round: for the top quarter (0 to 0.25) of
        // a page with 1000 rows, this takes rows 750 to 999. The range must cover at least one
        // row, or the division below gives NaN.
        var rows = page.PixelRows[((int)((1 - end) * page.Height) * page.Width)..((int)((1 - start) * page.Height) * page.Width)];
        return 1 - (float)rows.Count(Color.White.Packed) / rows.Length;
    }

    /// <summary>Puts a script in the place of the command that sends documents to the printer.</summary>
    private void UsePrinter(string script)
    {
        var command = Path.Combine(_folder, "lp");
        // Changing the folder first lets the scripts use plain file names.
        File.WriteAllText(command, $"#!/bin/sh\ncd '{_folder}'\n{script}\n");
        // A file that may not be executed would be passed over in PATH. The call is not supported
        // on Windows.
        if (!OperatingSystem.IsWindows())
            File.SetUnixFileMode(command, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        // The folder comes first to win over a real "lp". The rest stays, because the scripts need
        // cp, dirname and sleep.
        Environment.SetEnvironmentVariable("PATH", $"{_folder}:{_searchPath}");
    }

    private void OpenPlan(string name, List<ClassroomActivity> activities)
    {
        var entries = activities.ConvertAll(
            static activity => new CurriculumLessonEntry { ClassroomActivity = activity, ActivityData = activity.ActivityData });
        var lesson = new CurriculumLesson { ID = Guid.NewGuid().ToString(), Name = name, Materials = Lessons[0].Materials, LessonEntries = entries };
        Navigation.NavigateTo(new NavigationPackage { Section = Section.LessonPreview, Lesson = new ClassroomLesson(lesson, Lessons[0].Icon, null) });
        Settle();
        // Printing captures what the camera draws.
        Host.SkipsRendering = false;
    }

    private void Print()
    {
        Navigation.LessonPreview.OnPrintPressed();
        // Gives printing time to begin, so that UntilPrinted does not return before it has.
        Frames(10);
    }

    /// <summary>
    /// Waits in real time, since the script runs outside the game and does not follow its frames. A
    /// failed print ends the wait too.
    /// </summary>
    private void UntilPrinted() => UntilInRealTime(static () => !LessonPreviewPrinter.IsDisplayingPrintPreview);
}
