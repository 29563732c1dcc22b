using System.Collections.Generic;
using System.Linq;
using Client.Activities;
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
    public void MicrophonePromptRecognisesSpeechAndAsksAnAdultAfterSilence()
    {
        Tutor.EnterHub();
        var game = Tutor.StartActivity();
        var prompt = World.Spawn(new MicrophonePrompt(game) { PlaybackEnabled = true, OverridePromptEnabled = true }, default);
        var log = new List<string>();
        var heard = new List<string>();
        MonkeyAsks asking = null!;
        prompt.OnRecordingFinished += results => heard.AddRange(results.Select(static result => result.Word));
        prompt.OnRecordingFinished += _ => log.Add(prompt.DidYouSay(prompt.TargetSentence!) ? "right" : "wrong");
        prompt.OnOverridePromptBegan += () => asking = MonkeyOverridePrompt.TryStart(game, prompt);
        prompt.OnOverridePromptEnded += () => asking.AbortMonkeyCurrentSpeech();
        prompt.OnTryAgain += () => log.Add("again");
        prompt.SetTargetSpeech("A big red tiger.", reinitializeWordsToListenFor: true);
        prompt.RequiredText = "tiger";
        Assert.False(prompt.IsAccurateEnough([new RecognitionResult("big"), new RecognitionResult("red")]));
        Assert.True(prompt.IsAccurateEnough([new RecognitionResult("red"), new RecognitionResult("tiger")]));

        TutorDriver.SayIntoMicrophone("a big red tiger");
        prompt.ActivateButton(3);
        Wait(0.1f);
        // A double tap must not cut the recording short.
        prompt.ActivateButton(3);
        Wait(1);
        Shot("listening");
        prompt.ActivateButton(3);
        Find("SpeechRecordBar");
        Wait(0.8f);
        Shot("playback");
        Until(() => log.Count == 1);
        Assert.Equal(["big", "red", "tiger"], heard);

        TutorDriver.SayIntoMicrophone(null);
        prompt.ActivateButton(1);
        Until(() => Tutor.Heard.Contains("Robot_7LRS_F"));
        Wait(0.5f);
        Shot("did-well");
        Until(static () => Sees("TutorialHand/Tapping"), GlobalActivitySettings.HesitationSeconds + 10);
        Shot("did-well-hand");
        Tap("TutorialHand/Tapping");
        Until(() => asking.IsEndedSuccessfully && log.Count == 3, 2);
        Assert.Equal(["right", "again", "wrong"], log);

        prompt.ActivateButton(3);
        Wait(1);
        prompt.Delete();
        Assert.False(Recognition.Listening);
    }

    [Fact]
    public void MicrophonePromptHearsNoAnswerInPlaceOfAnArticle()
    {
        Tutor.EnterHub();
        var prompt = World.Spawn(new MicrophonePrompt(Tutor.StartActivity()), default);
        prompt.ListenForWords(["ball", "hen", "frog", "dog", "train", "teddy", "sheep", "kite"]);
        prompt.SetTargetSpeech("It's a hen.", reinitializeWordsToListenFor: false);
        prompt.RequiredText = "hen";
        Assert.False(IsAccepted("it's a dog"));
        Assert.True(IsAccepted("it's a hen"));

        bool IsAccepted(string speech)
        {
            List<RecognitionResult>? heard = null;
            prompt.OnRecordingFinished += Finished;
            TutorDriver.SayIntoMicrophone(speech);
            prompt.ActivateButton(2);
            Until(() => heard != null);
            prompt.OnRecordingFinished -= Finished;
            return prompt.IsAccurateEnough(heard!);

            void Finished(List<RecognitionResult> results) => heard = results;
        }
    }

    [Fact]
    public void RecordButtonRecognisesSpeechWhileItIsHeld()
    {
        Tutor.EnterHub();
        var button = World.Spawn(new RecordButton(Here), default);
        button.Initialize("tiger", ["tiger", "apple"]);
        TutorDriver.SayIntoMicrophone("tiger");
        InputFeed.Move(PlaceOf(button.SceneObject));
        Frames();
        InputFeed.Press();
        Wait(1.5f);
        InputFeed.Release();
        Frames(2);
        Assert.True(button.DidYouSay("tiger"));
        Assert.False(Recognition.Listening);
    }
}
