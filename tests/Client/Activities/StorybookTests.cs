/*
 * Plays the storybook activity on one animal topic through its on-screen buttons, and checks when
 * a page may be turned, how the book closes and what state it leaves the cameras in. Tests start
 * the book with Play and drive it with TurnPage and Answer; those that look at a moment within a
 * turn or a close must begin watching right after the tap. ReadToTheEnd and AssertRestoresCameras
 * hold longer scenarios that more than one test uses. Other tests read page scripts from binary
 * and JSON data, and one puts such a script into the open book to reach its recording step.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Runtime.CompilerServices;
using System.Text;
using Client.Activities;
using Client.Activities.Storybook;
using Client.Assets.Activities.Common.Content;
using Client.Assets.Activities.VoiceOver;
using Client.Learning;
using Client.Physicals;
using EngineClient;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Tech.Speech.Recognizers.Sphinx;
using Tests.Support;
using Velmont.Curriculum.Data;
using Xunit;

namespace Tests.Activities;

public sealed class StorybookTests : PlayedActivity
{
    /// <summary>The only layer that the world's camera draws while a book is open.</summary>
    private const int BookLayer = 14;

    /// <summary>
    /// Written into the binary script by WriteAndRead and also expected back from it, so the order
    /// matters. AskForSpeechOnTheFirstPage uses the same values as asset keys.
    /// </summary>
    private static readonly List<object> FivePictures = [Pictures.Cat, Pictures.Dog, Pictures.Duck, Pictures.Cow, Pictures.Pig];
    private static readonly string[] SpokenAnswers = ["a cat", "a dog"];
    private static readonly TopicStorybookActivityData Farm = new(WrenfoldTopic.Animals1);

    /// <summary>
    /// The list pattern needs exactly one match, so this is false, rather than an exception, while
    /// the button is absent or while two of them exist.
    /// </summary>
    private static bool CanTurnPage => All("Buttons/RightButton") is [var button] && button.Get<UiButton>()!.Interactable;

    [Fact]
    public void StorybookWaitsForEachPageTurnAndRightAnswer()
    {
        Play<StorybookActivity>(EngineActivityType.Storybook, Farm);
        TurnPage("book-title");
        // The spread's text must be showing first, or the next check could still see the button of
        // the title page.
        Until(() => Shows("goes to the farm"));
        Assert.False(CanTurnPage);
        TurnPage("book-spread");
        Answer("Pig_button");
        Wait(4);
        // An answer to the left page's question must not also answer the right page's.
        Tap(All("Pig_button")[0]);
        Wait(4);
        // Two taps on pig buttons leave the right page's question open, so the page stays locked
        // until the duck is tapped.
        Assert.False(CanTurnPage);
        Answer("Duck_button");
        TurnPage("book-question");
    }

    [Fact]
    public void StorybookPagesTurnAndCloseWithoutAFlicker() => ReadToTheEnd(Play<StorybookActivity>(EngineActivityType.Storybook, Farm));

    [Fact]
    public void StorybookRestoresTheCamerasAtItsEnd() => AssertRestoresCameras(ReadToTheEnd);

    [Fact]
    public void StorybookRestoresTheCamerasWhenItIsQuit() => AssertRestoresCameras(_ => Quit());

    [Fact]
    public void StorybookRestoresTheCamerasWhenItIsDeletedWithoutAQuit() => AssertRestoresCameras(static book => book.Delete());

    /// <summary>
    /// The mask must return to its value from before the first start, although a second main loop
    /// has started in between.
    /// </summary>
    [Fact]
    public void StorybookRestoresTheCamerasAfterARestart() => AssertRestoresCameras(_ =>
    {
        RestartBook();
        Quit();
    });

    [Fact]
    public void StorybookRestartsAtItsTitlePage()
    {
        Play<StorybookActivity>(EngineActivityType.Storybook, Farm);
        Until(static () => CanTurnPage);
        Tap("Buttons/RightButton");
        // The book must really have left its title page, or the last assertion would hold even if
        // the restart did nothing. The main loop is read anew each time because a restart replaces
        // it.
        Until(() => !((StorybookActivity)Sequence.MainLoop).CurrentPage!.IsOnTitlePage);
        RestartBook();
        Shot("book-restarted");
        Assert.True(((StorybookActivity)Sequence.MainLoop).CurrentPage!.IsOnTitlePage);
    }

    [Fact]
    public void StorybookHidesTheTurningPageWhenItIsQuit()
    {
        var book = Play<StorybookActivity>(EngineActivityType.Storybook, Farm);
        TurnPage("book-title");
        TurnPage("book-spread");
        // TurnPage returns right after its tap, so this waits for the curl to begin. The quit then
        // comes 0.3 seconds into the turn.
        Until(() => book.PageCurl.IsTurning);
        ShotAfter("book-quit-while-turning", seconds: 0.3f);
        Sequence.Quit();
        ShotAfter("book-closing-after-quit", seconds: 0.5f);
        // Checked before UntilOver, while the book is still closing, because a curl left over from
        // the turn would be visible then.
        Assert.False(book.PageCurl.IsActive);
        UntilOver();
    }

    [Fact]
    public void StorybookScriptIsReadFromItsBinaryFile()
    {
        var script = WriteAndRead();
        Assert.Equal(FivePictures, script.PictureButtons);
        Assert.Equal(SpokenAnswers, script.SpeechAnswers);
        var speech = Assert.Single(script.SpeechParts);
        Assert.Equal(Narrator.Cat, speech.ClipKey);
        Assert.Equal(0.5f, speech.AudioOffset);
        Assert.Equal("Say it!", script.Text);
    }

    [Fact]
    public void StorybookContinuesAfterThreeFailedRecordings()
    {
        var recognizer = new SphinxRecognizer();
        Until(() => recognizer.Loading.IsDeleted);
        var book = Play<StorybookActivity>(EngineActivityType.Storybook, Farm);
        Until(() => book.CurrentPage != null);
        // The script is swapped while the title is still showing, so that the page turned to next
        // already has the record button.
        AskForSpeechOnTheFirstPage(book);
        Until(static () => CanTurnPage);
        Tap("Buttons/RightButton");
        Find("RecordButton");
        ShotAfter("book-speech", seconds: 1);

        TutorDriver.SayIntoMicrophone(null);
        for (var attempt = 1; attempt <= StoryBookPage.MaxNumVoiceRecAttempts; attempt++)
        {
            // Checked before each attempt, so a book that moves on after fewer than the maximum
            // number of failures fails here.
            Assert.Equal(0, book.CurrentPage!.PageNumber);
            HoldRecordButton();
        }

        Assert.Empty(All("RecordButton"));
        // The page number must change within 2 seconds without a tap on the turn button.
        Until(() => book.CurrentPage!.PageNumber == 1, seconds: 2);
    }

    [Fact]
    public void StorybookScriptIsReadFromJsonWithoutItsUnknownValues()
    {
        // The input holds one unusable entry of each kind. The picture of type "Nothing" is
        // dropped, which leaves the hat, and the speech part with an empty clip is dropped, which
        // leaves the sounded-out word.
        var script = ReadScriptWithASoundedOutWord();
        Assert.Equal("A cat.\nA hat.", script.Text);
        Assert.Null(script.ButtonAnswer);
        Assert.Equal("Hat", Assert.Single(script.PictureButtons).ToString());
        Assert.Single(script.SpeechParts);
    }

    [Fact]
    public void StorybookScriptSoundsOutWords()
    {
        var script = ReadScriptWithASoundedOutWord();
        var scope = ActivityQuickStartRuntime.Instance!;
        var sounds = new List<FMODEvent>();
        // Subscribed before the audio loads, so that sounds created during loading are collected
        // too.
        FMODEvent.EventAdded += sounds.Add;
        var loading = scope.NewCoroutine(() => script.LoadAudio(scope));
        Until(() => loading.IsDeleted);
        var heard = new List<FMODEvent>();
        var speech = scope.NewCoroutine(() => script.PlayAudio(scope, scope));
        Until(() =>
        {
            // Lists each sound when it is first seen playing, so the result follows the order of
            // playing and leaves out sounds that were only loaded.
            heard.AddRange(sounds.Where(sound => sound.IsPlaying && !heard.Contains(sound)));
            return speech.IsDeleted;
        });
        // The word's first sound is heard three times before the whole word, and this sequence is
        // heard twice.
        Assert.Equal("k k k Cat k k k Cat", string.Join(' ', heard.Select(static sound => ((AudioClip)sound.ProgrammerSoundsData[0].Data!).Name)));
    }

    private static ScriptPart ReadScriptWithASoundedOutWord()
    {
        // In a raw string the doubled backslashes stay doubled, so the parsed JSON text holds the
        // characters \r\n rather than a line break, and the reader has to turn them into one
        // newline. With $$, two adjacent braces delimit an interpolated value, which is why the
        // closing braces at the end are kept apart by spaces.
        var text = $$"""
            { "allowAnyAnswer": "True", "text": "A cat.\\r\\nA hat.",
              "pictureButtons": [{ "itemType": "Nothing", "itemValue": "Cat" },
                { "itemType": "Client.Assets.Activities.Common.Content.Pictures", "itemValue": "Hat" }],
              "speechData": { "version": 3, "speechParts": [
                { "audioOffset": 0, "isPhonospell": false, "clipType": "", "clipValue": "" },
                { "audioOffset": -1, "isPhonospell": true,
                  "phonospell": { "version": 3, "wordID": "{{ActivityQuickStart.GetWord("cat")!.ID}}", "emphasisIndex": 0 } } ] } }
            """;
        return ScriptPart.LoadDataJSON(new MemoryStream(Encoding.UTF8.GetBytes(text)))!;
    }

    /// <summary>Reads the book, and fails if the title flashes up after a page turn, or if the picture on the cover flickers while the book closes.</summary>
    private void ReadToTheEnd(StorybookActivity book)
    {
        TurnPage("book-title");
        TurnPage("book-spread");
        // Must directly follow the tap in TurnPage, since it samples the turn while it runs.
        WatchPageTurn(book);
        Answer("Pig_button");
        Answer("Duck_button");
        TurnPage("book-question");
        Answer("Sheep_button");
        TurnPage("book-third");
        Answer("Horse_button");
        TurnPage("book-last");
        // The last tap starts the closing, so the check runs over its first 0.6 seconds, before
        // any screenshot.
        WatchBookClose(seconds: 0.6f);
        Shot("book-closing");
        ShotAfter("book-closed", seconds: 0.5f);
        UntilOver(seconds: 4);
        Assert.True(book.Completed);
    }

    /// <summary>
    /// Takes three screenshots at the quarters of a turn, then watches the five frames after it.
    /// The length of a turn is taken as 1 / TurnSpeedMultiplier seconds, so a multiplier of 2 would
    /// put the shots 0.125 seconds apart.
    /// </summary>
    private void WatchPageTurn(StorybookActivity book)
    {
        for (var quarter = 1; quarter < 4; quarter++)
        {
            Until(() => book.PageCurl.IsTurning);
            ShotAfter("book-turning-" + quarter, seconds: 1 / BookPageCurl.TurnSpeedMultiplier / 4);
        }

        Until(() => !book.PageCurl.IsTurning);
        for (var frame = 0; frame < 5; frame++)
        {
            Frames();
            // The cover may be in view only as long as the curl is still active.
            Assert.True(book.PageCurl.IsActive || !Sees("Cover"), "The title must not flash up after a turn");
        }
    }

    /// <summary>Fails if the picture on the closing cover sinks into the paper below it, which would show as a flicker.</summary>
    private void WatchBookClose(float seconds)
    {
        // Measured along the hinge's own Y axis, so the rotation of the closing cover does not
        // change it. The tolerance accepts 0.0004 to 0.001.
        const float HeightOnPaper = 0.0007f;
        var checkedFrames = 0;
        WaitChecking(seconds, () =>
        {
            // Frames without exactly one such mesh are skipped, and the counter makes sure that
            // not every frame was.
            if (All("mesh_group/endpage_mesh") is not [var picture])
                return;
            Assert.Equal(HeightOnPaper, Find("storybook_anim/Hinge").Transform.PointToLocal(picture.Transform.Position).Y, 0.0003f);
            checkedFrames++;
        });
        Assert.NotEqual(0, checkedFrames);
    }

    /// <summary>Writes a script to a file, and reads it again. The script asks the child to speak.</summary>
    private static ScriptPart WriteAndRead()
    {
        var file = Path.Combine(Application.TemporaryFolder, "page.bin");
        // The block must end before LoadData opens the file, because the writer has to flush and
        // release it first. The values have no names in the file, so the order of writing has to
        // match the order of reading: speech parts, pictures, a flag, the counted answers, then
        // the text.
        using (var writer = new BinaryWriter(File.Create(file)))
        {
            ScriptPart.WriteSpeechData([new ScriptPartSpeechData(Narrator.Cat, 0, 0.5f)], writer);
            ScriptPart.WriteEnumList(FivePictures, writer);
            writer.Write(false);
            writer.Write(SpokenAnswers.Length);
            foreach (var answer in SpokenAnswers)
                writer.Write(answer);
            writer.Write("Say it!");
        }

        return ScriptPart.LoadData(file, isJSON: false)!;
    }

    /// <summary>
    /// Gives a reference to the page's private array, so storing an element changes the page
    /// itself. The name is resolved at run time: renaming the field still compiles, but the call
    /// then throws.
    /// </summary>
    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_scriptParts")]
    private static extern ref ScriptPart[] ScriptsOf(StoryBookPage page);

    /// <summary>Replaces the first page's task by one with pictures and a record button, which no book of the project has.</summary>
    private static void AskForSpeechOnTheFirstPage(StorybookActivity book)
    {
        ScriptsOf(book.CurrentPage!)[0] = WriteAndRead();
        // The book did not load assets for these pictures, so each gets a texture and a silent
        // clip under the keys that belong to it.
        foreach (var picture in FivePictures)
        {
            book.Assets.Add(picture, ContentPack.Load<Texture>("Activities/Storybook/Misc/QuestionMark"));
            book.Assets.Add(LearningDataAssetRetriever.PictureToSound(picture), AudioClip.Create("silence", 100, 1, 44100));
        }
    }

    private void HoldRecordButton()
    {
        InputFeed.Move(PlaceOf(Find("RecordButton")));
        // Lets a frame pass with the pointer over the button before it is pressed.
        Frames();
        InputFeed.Press();
        Wait(1);
        InputFeed.Release();
        Wait(0.3f);
    }

    /// <summary>
    /// Takes the way of leaving the book as a parameter. The cameras are checked as soon as it
    /// returns, without any wait, so a way that only starts the closing would fail.
    /// </summary>
    private void AssertRestoresCameras(Action<StorybookActivity> leave)
    {
        var maskBefore = GameCamera.VirtualCameraRender.LayerMask;
        var book = Play<StorybookActivity>(EngineActivityType.Storybook, Farm);
        Until(static () => CanTurnPage);
        // Shows that the book did change the mask, to 1 << 14 = 16384. Without this, the
        // comparison at the end could pass trivially.
        Assert.Equal(1 << BookLayer, GameCamera.VirtualCameraRender.LayerMask);
        leave(book);
        Assert.True(GameCanvas.CanvasCamera.Orthographic);
        Assert.Equal(maskBefore, GameCamera.VirtualCameraRender.LayerMask);
    }

    private void RestartBook()
    {
        var first = Sequence.MainLoop;
        Sequence.Restart();
        // The old loop may still offer a usable button, so a new loop instance is required as
        // well.
        Until(() => Sequence.MainLoop != first && CanTurnPage);
    }

    private void Answer(string button)
    {
        Find(button);
        Wait(0.8f);
        Tap(button);
    }

    /// <summary>
    /// Waits until the page may be turned, takes a screenshot and taps. It does not wait for the
    /// turn itself, which lets callers observe it from the start.
    /// </summary>
    private void TurnPage(string picture)
    {
        Until(static () => CanTurnPage);
        ShotAfter(picture, seconds: 0.5f);
        Tap("Buttons/RightButton");
    }
}
