/*
 * Checks speech input in two forms: the MicrophonePrompt, which is started by ActivateButton and
 * may play the answer back, and the RecordButton, which listens while it is held.
 * TutorDriver.SayIntoMicrophone sets what will be heard, with null for silence, before the
 * recording starts. Results arrive through OnRecordingFinished as recognised words, which
 * IsAccurateEnough and DidYouSay then judge. CreatePrompt builds the prompt for the tests that
 * need no words of their own.
 */
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Common.Tutorials;
using Client.Activities.Common.UI;
using GameEngine;
using Tech.Speech;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Tutor;

public sealed class MicrophonePromptTests : EndToEndTestBase
{
    [Fact]
    public void MicrophonePromptRecordsOnceHoweverOftenItIsStartedAndPlaysTheAnswerBack()
    {
        Tutor.EnterHub();
        var prompt = CreatePrompt(Tutor.StartActivity());
        prompt.PlaybackEnabled = true;
        // Counts the real starts: three activations must lead to one recording.
        var recordings = 0;
        prompt.OnRecordingStarted += () => recordings++;
        var heard = new List<string>();
        prompt.OnRecordingFinished += results => heard.AddRange(results.Select(static result => result.Word));

        TutorDriver.SayIntoMicrophone("a big red tiger");
        prompt.ActivateButton(3);
        Wait(0.1f);
        // The recording begins after a short silence, so this call still starts the prompt again.
        prompt.ActivateButton(3);
        ShotAfter("listening", seconds: 1);
        // This call must not cut the recording short.
        prompt.ActivateButton(3);
        Find("SpeechRecordBar");
        ShotAfter("playback", seconds: 0.8f);
        Until(() => heard.Count > 0);
        // Gives a second recording, if one were started after all, the time to show up in the
        // count.
        Wait(1);
        Assert.Contains("voProgrammerSound", Tutor.Heard);
        Assert.Equal(1, recordings);
        // The spoken "a" isn't among the results, and yet the whole target sentence must count as
        // said.
        Assert.Equal(["big", "red", "tiger"], heard);
        Assert.True(prompt.DidYouSay(prompt.TargetSentence!));
    }

    [Fact]
    public void MicrophonePromptAsksAGrownUpAboutAnAnswerThatItDidNotHear()
    {
        Tutor.EnterHub();
        var game = Tutor.StartActivity();
        var prompt = CreatePrompt(game);
        prompt.OverridePromptEnabled = true;
        var log = new List<string>();
        // Assigned when the override prompt begins and used when it ends, so the null is never
        // read as long as the events come in that order.
        MonkeyAsks asking = null!;
        prompt.OnOverridePromptBegan += () => asking = MonkeyOverridePrompt.TryStart(game, prompt);
        prompt.OnOverridePromptEnded += () => asking.AbortMonkeyCurrentSpeech();
        prompt.OnTryAgain += () => log.Add("again");
        prompt.OnRecordingFinished += results => log.Add($"heard {results.Count}");

        TutorDriver.SayIntoMicrophone(null);
        prompt.ActivateButton(1);
        Until(() => Tutor.Heard.Contains("Robot_7LRS_F"));
        ShotAfter("did-well", seconds: 0.5f);
        // Nobody answers for 8 seconds, during which the question must not be spoken a second
        // time.
        Wait(8);
        Assert.Single(Tutor.Heard, "Robot_7LRS_F");
        Tap("SpeechRecordQuestion/TryAgain");
        Until(() => asking.IsEndedSuccessfully && log.Count == 2, 2);
        // The order matters: the wish to try again is reported first, and then the recording
        // finishes with an empty list.
        Assert.Equal(["again", "heard 0"], log);
    }

    [Fact]
    public void MicrophonePromptStopsListeningWhenItIsDeleted()
    {
        Tutor.EnterHub();
        var prompt = CreatePrompt(Tutor.StartActivity());
        TutorDriver.SayIntoMicrophone(null);
        prompt.ActivateButton(3);
        Wait(1);
        // Shows that the prompt was listening, so that the silence of the recogniser afterwards is
        // the work of Delete.
        Assert.True(Recognition.Listening);
        prompt.Delete();
        Assert.False(Recognition.Listening);
    }

    [Theory]
    [InlineData("big red", false)]
    [InlineData("red tiger", true)]
    public void MicrophonePromptAcceptsOnlyAnswersWithTheRequiredText(string words, bool isAccepted)
    {
        Tutor.EnterHub();
        var prompt = CreatePrompt(Tutor.StartActivity());
        // The required text is "tiger". "big red" has two of the three target words and still
        // fails, while "red tiger" passes without "big".
        Assert.Equal(isAccepted, prompt.IsAccurateEnough([.. words.Split(' ').Select(static word => new RecognitionResult(word))]));
    }

    /// <summary>The recogniser must not mistake an article, or a word that the game doesn't use, for the right answer.</summary>
    [Theory]
    [InlineData("hen", "dog", new[] { "ball", "frog", "dog", "train", "teddy", "sheep", "kite" })]
    [InlineData("doll", "dog", new[] { "ball", "train", "fish", "teddy" })]
    public void MicrophonePromptTellsTheRightAnswerFromAWrongOne(string right, string wrong, string[] others)
    {
        Tutor.EnterHub();
        var prompt = World.Spawn(new MicrophonePrompt(Tutor.StartActivity()), default);
        // In the first case the wrong word "dog" is itself in the list. In the second it is
        // missing, and must still not be taken for "doll".
        prompt.ListenForWords([right, .. others]);
        // With false, the list given just before stays in force instead of being rebuilt from the
        // sentence.
        prompt.SetTargetSpeech($"It's a {right}.", reinitializeWordsToListenFor: false);
        prompt.RequiredText = right;
        // The wrong answer goes first on the same prompt, so the right one must also be accepted
        // after a failed try.
        Assert.False(IsAccepted($"it's a {wrong}"));
        Assert.True(IsAccepted($"it's a {right}"));

        bool IsAccepted(string speech)
        {
            List<RecognitionResult>? heard = null;
            prompt.OnRecordingFinished += Finished;
            TutorDriver.SayIntoMicrophone(speech);
            prompt.ActivateButton(2);
            Until(() => heard != null);
            // Each call attaches its own handler and takes it off again, so a later recording
            // can't write into the result of an earlier call.
            prompt.OnRecordingFinished -= Finished;
            return prompt.IsAccurateEnough(heard!);

            void Finished(List<RecognitionResult> results) => heard = results;
        }
    }

    [Fact]
    public void RecordButtonRecognisesWhatIsSaidWhileItIsHeld()
    {
        Tutor.EnterHub();
        var button = World.Spawn(new RecordButton(Here), default);
        button.Initialize("tiger", ["tiger", "apple"]);
        TutorDriver.SayIntoMicrophone("tiger");
        // The pointer is moved a frame before the press, so that the press finds it on the button
        // already.
        InputFeed.Move(PlaceOf(button.SceneObject));
        Frames();
        InputFeed.Press();
        Wait(1.5f);
        InputFeed.Release();
        // Letting go ends the recording, and two frames later the result must be there and the
        // recogniser must have stopped.
        Frames(2);
        Assert.True(button.DidYouSay("tiger"));
        Assert.False(Recognition.Listening);
    }

    /// <summary>
    /// Spawns a prompt that takes the words to listen for from its target sentence and accepts only
    /// answers with "tiger".
    /// </summary>
    private MicrophonePrompt CreatePrompt(WaitingActivity game)
    {
        var prompt = World.Spawn(new MicrophonePrompt(game) { RequiredText = "tiger" }, default);
        prompt.SetTargetSpeech("A big red tiger.", reinitializeWordsToListenFor: true);
        return prompt;
    }
}
