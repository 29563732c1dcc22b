/*
 * Plays one round, in which the same sentence is spoken by Bots[0], Bots[1] and the child before
 * the robot and the children react. PlayRound drives it, waiting on UpdateFlowState at the phase
 * changes so that the flow state is in step with what is on the stage. Attempt runs the three
 * turns and leaves its outcome in _results, _didWell and _tryAgain; JudgeAttempt turns that into
 * the reaction which the later steps share. Bots must hold both classmates before a round starts,
 * because they are taken by index.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas.Generated;
using Client.EditorWorldData;
using Client.Physicals;
using Client.Physicals.Characters;
using Client.Screens.Common;
using GameEngine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Tech.Speech;
using Faces = Client.Animations.Activities.RobotTalk.UI.RobotFace.RobotFaceAnimations;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentRobotAnimController.StudentRobotAnimControllerAnimations;
using RobotMoves = Client.Animations.World.Physicals.Actors.Robot.RobotAnimController.RobotAnimControllerAnimations;

namespace Client.Activities.RobotTalk;

// One round: a sentence goes from the two classmates to the child, and the robot reacts.
public sealed partial class RobotTalkActivity
{
    private const int ReactionMs = 1500;
    private const float MicrophoneSize = 1.5f;

    // The shares of the passing animation before and after the microphone changes hands.
    private const float HandOverShare = 0.4f;
    private const float WithdrawShare = 0.6f;

    private static readonly Animation[] StudentNayAnims = [Moves.RobotGameNay1, Moves.RobotGameNay2, Moves.RobotGameNay3];
    private static readonly Animation[] StudentYayAnims = [Moves.RobotGameYay1, Moves.RobotGameYay2, Moves.RobotGameYay3];
    private static readonly Animation[] StudentSuperYayAnims = [Moves.RobotGameSuperyay1, Moves.RobotGameSuperyay2, Moves.RobotGameSuperyay3];

    private List<RecognitionResult> _results = [];
    private Effect? _effect;
    /// <summary>
    /// Cleared at the start of an attempt. When set, it overrides the recognition results in
    /// JudgeAttempt.
    /// </summary>
    private bool _didWell;
    private bool _tryAgain;
    private int _rightCount;
    private int _wrongCount;

    /// <summary>
    /// AwardPoints adds one to exactly one of the two counters, so their sum is the number of
    /// rounds scored. With 3 right and 2 wrong, five questions have been used up.
    /// </summary>
    private bool IsGameOver => _learningItems.Count == 0 || _rightCount + _wrongCount >= RobotTalkActivitySettings.MaxQuestion;

    private IEnumerator PlayRound()
    {
        CurrentRobotReaction = RobotDisplay.Reaction.Silent;
        yield return UpdateFlowState(RobotTalkFlowState.PrepareContent);
        SetNewSentence();
        // A repeat goes through all three turns again with the same sentence, since SetNewSentence
        // stays outside the loop. Only the last attempt is judged.
        do
            yield return Attempt();
        while (_tryAgain);

        var reaction = JudgeAttempt();
        CurrentRobotReaction = reaction;
        yield return UpdateFlowState(RobotTalkFlowState.RobotSpeaks);
        yield return RobotSpeaks(reaction);
        yield return UpdateFlowState(RobotTalkFlowState.EveryoneReact);
        yield return EveryoneReacts(reaction);
        yield return UpdateFlowState(RobotTalkFlowState.RoundEnds);
        // RoundEnded is raised before AwardPoints runs, so its handlers see the heart count
        // without this round's heart.
        RegisterResult(DidPlayerSpeakItRight(reaction));
        RoundEnded?.Invoke();
        yield return UpdateFlowState(RobotTalkFlowState.CompleteRound);
        AwardPoints(reaction);
        GoToNextSentence();
    }

    private void SetNewSentence()
    {
        Robot.Display.PlayFaceAnimation(Faces.NormalFace);
        HUD.Microphone.SetTargetSpeech(CurrentSentence, reinitializeWordsToListenFor: false);
        HUD.Microphone.RequiredText = CurrentLearningData.CurriculumWord.Text;
    }

    /// <summary>
    /// Wraps round to the start: with three items the index goes 0, 1, 2, 0. The list must not be
    /// empty here, as the remainder by zero would throw.
    /// </summary>
    private void GoToNextSentence() => CurrentSentenceIndex = (CurrentSentenceIndex + 1) % _learningItems.Count;

    private IEnumerator Attempt()
    {
        // Both flags are reset before anyone speaks, so a verdict from the previous attempt can't
        // end or repeat this one.
        _didWell = false;
        _tryAgain = false;
        yield return UpdateFlowState(RobotTalkFlowState.Bot1Speaks);
        yield return BotOneSpeaks();
        yield return PassingMicToBotTwo();
        yield return UpdateFlowState(RobotTalkFlowState.Bot2Speaks);
        yield return BotTwoSpeaks();
        yield return PassingMicToPlayer();
        yield return UpdateFlowState(RobotTalkFlowState.PlayerSpeaks);
        yield return PlayerSpeaks();
    }

    private RobotDisplay.Reaction JudgeAttempt()
    {
        // A grown-up's yes counts as just accurate enough.
        if (_didWell)
            return RobotDisplay.GetReaction(HUD.Microphone.RecognitionThreshold);

        // Silent comes only from an empty result list, because GetReaction itself returns Bad for
        // even the lowest accuracy.
        return _results.Count > 0 ? RobotDisplay.GetReaction(HUD.Microphone.GetAccuracy(_results)) : RobotDisplay.Reaction.Silent;
    }

    private IEnumerator BotOneSpeaks()
    {
        // After "try again" the robot still has its listening face.
        Robot.Display.PlayFaceAnimation(Faces.NormalFace);
        HandMicrophoneTo(Bots[0]);
        Play(Bots[0], Moves.RobotGameEnterMic);
        Play(Bots[1], Moves.RobotGameSLIdle);
        Play(Child, Moves.RobotGameSLIdle);
        Play(Robot, RobotMoves.Point);
        ActivityCamera!.MoveTo(RobotStationAreaData.RobotTalk.Camera1);
        // The talking animation starts in Speak, so the entering one is given its full length
        // first.
        yield return LengthOf(Bots[0], Moves.RobotGameEnterMic);
        yield return Speak(Bots[0], Say(Bots[0], StudentVoice));
    }

    private IEnumerator PassingMicToBotTwo() => PassMicrophone(Bots[0], Bots[1], RobotStationAreaData.RobotTalk.Camera2);

    /// <summary>
    /// This is no iterator: Say starts the voice as soon as the method is called, not when the
    /// returned routine first runs. Call it only when the microphone has arrived.
    /// </summary>
    private IEnumerator BotTwoSpeaks() => Speak(Bots[1], Say(Bots[1], StudentVoice));

    private IEnumerator PassingMicToPlayer() => PassMicrophone(Bots[1], Child, RobotStationAreaData.RobotTalk.Camera3);

    /// <summary>A routine that records the child's answer. It ends when the answer has been recognised and, if a grown-up was asked, judged.</summary>
    private IEnumerator PlayerSpeaks()
    {
        var prompt = HUD.Microphone;
        // Stands for the child's speech: Speak waits on it, and Finished deletes it to let the
        // routine go on.
        var answered = NewTransient("WaitPlayerToSpeak");
        prompt.SetSignPictureSprite(CurrentLearningData.Picture);
        // The handlers are attached before the button is activated, so that no start is missed,
        // and detached after the answer. Otherwise they would pile up on the HUD's microphone with
        // each attempt.
        prompt.OnRecordingStarted += Started;
        prompt.OnRecordingFinished += Finished;
        prompt.RecognitionThreshold = RobotTalkActivitySettings.GoodAccuracyThreshold;
        prompt.ActivateButton(
            CurrentSentence.Contains(' ') ? RobotTalkActivitySettings.SpeechRecordingDuration : RobotTalkActivitySettings.SpeechRecordingDurationShort);
        yield return Speak(Child, answered);

        prompt.OnRecordingStarted -= Started;
        prompt.OnRecordingFinished -= Finished;

        void Started()
        {
            // Pausing the game now would leave the microphone open.
            CommonUI.Instance!.SetInGameMenuButtonInteractable(false);
            Robot.Display.PlayFaceAnimation(Faces.ListeningFace);
            Child.ActorController.Animator.SpeakWhile(answered);
        }

        void Finished(List<RecognitionResult> results)
        {
            CommonUI.Instance!.SetInGameMenuButtonInteractable(true);
            Play(Child, Moves.RobotGameExitMic);
            // Stored before the transient is deleted, because JudgeAttempt reads the results once
            // the waiting routine resumes.
            _results = results;
            answered.Delete();
        }
    }

    private IEnumerator PassMicrophone(Student from, Student to, RuntimeObjectCamera view)
    {
        Play(from, Moves.RobotGamePassMic);
        _passingMicSound.Play();
        Play(to, Moves.RobotGameReceiveMic);
        ActivityCamera!.MoveTo(view);
        // The two waits together last as long as the giver's animation. For a length of 1000 ms
        // the microphone changes hands after 400 ms, and the remaining 600 ms let the arm
        // withdraw.
        var lengthMs = LengthOf(from, Moves.RobotGamePassMic);
        yield return (int)(lengthMs * HandOverShare);
        HandMicrophoneTo(to);
        yield return (int)(lengthMs * WithdrawShare);
    }

    private void HandMicrophoneTo(Student speaker)
    {
        // The microphone is one shared object that moves from hand to hand. Its scale is relative
        // to the new parent bone, so it is set after the parent.
        _microphone.SetParentAndReset(speaker.PropBone);
        _microphone.LocalScale = new Vector3(MicrophoneSize);
        _microphone.SetActive(true);
    }

    /// <summary>A routine that shows a child speaking until the speech ends.</summary>
    /// <param name="speech">The routine or transient of the speech.</param>
    private IEnumerator Speak(Student speaker, object speech)
    {
        // Kept in a field so that MakeBotsRunOff can hide the effect if the talk ends in
        // mid-speech; null when nobody is speaking.
        _effect = Effect.Spawn(this, Client.Assets.Activities.RobotTalk.Effects.SpeakingEffect, speaker, deleteWhenFinished: true);
        Play(speaker, Moves.RobotGameTalk);
        yield return speech;
        _effect.Die();
        _effect = null;
    }

    private Coroutine Say(Actor speaker, Type voice)
    {
        var clips = CurrentLearningData.StructureAssets.GetVoiceOverStructure(CurrentLearningData.CurriculumWord.ID, voice).AudioClips;
        // OfType also drops null entries, so a missing clip is skipped.
        var speech = NewCoroutine(() => ClientExtensions.PlayClips(clips.OfType<AudioClip>(), this));
        speaker.ActorController.Animator.SpeakWhile(speech);
        return speech;
    }

    private IEnumerator RobotSpeaks(RobotDisplay.Reaction reaction)
    {
        // The barrier waits for the longer of the face's clip and the robot's voice. After a wrong
        // answer the robot stays mute and only the face counts.
        yield return NewBarrier(NewTimerf(Robot.Display.Reacts(reaction)), DidPlayerSpeakItRight(reaction) ? Say(Robot, RobotVoice) : null);
        Robot.Display.PlayFaceAnimation(Faces.NormalFace);
    }

    private IEnumerator EveryoneReacts(RobotDisplay.Reaction reaction)
    {
        if (DidPlayerSpeakItRight(reaction))
        {
            // Two separate draws, so the children may cheer wildly while the robot cheers
            // normally, or the reverse.
            var cheers = Rand.NextBool(0.5f) ? StudentSuperYayAnims : StudentYayAnims;
            React(cheers, Rand.NextBool(0.5f) ? RobotMoves.Superyay : RobotMoves.Yay, _kidsCelebrateSound);
            Robot.Display.SetSprite(CurrentLearningData.Picture);
        }
        else
        {
            React(StudentNayAnims, RobotMoves.Nay, _kidsDisappointedSound);
        }

        yield return ReactionMs;
        // Null brings the face back, and does no harm after a wrong answer, when no picture was
        // shown.
        Robot.Display.SetSprite(null);
    }

    private void React(Animation[] kidAnimations, Animation robotAnimation, FMODEvent sound)
    {
        Play(Robot, robotAnimation);
        sound.Play();
        // Pairs by position: Bots[0] gets the first animation, Bots[1] the second and the child
        // the third, so no two move alike. Zip stops at the shorter list, so a further child would
        // need a further animation.
        foreach (var (kid, animation) in Kids.Zip(kidAnimations))
            Play(kid, animation);
    }

    private void AwardPoints(RobotDisplay.Reaction reaction)
    {
        if (!DidPlayerSpeakItRight(reaction))
        {
            _wrongCount++;
            return;
        }

        HUD.HeartCount++;
        _rightCount++;
    }

    private void EveryoneStandStill()
    {
        foreach (var kid in Kids)
            Play(kid, ActorAnimations.Default);
    }
}
