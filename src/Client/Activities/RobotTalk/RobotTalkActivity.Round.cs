using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas.Generated;
using Client.EditorWorldData;
using Client.Enums;
using Client.Physicals;
using Client.Screens.Common;
using GameEngine;
using Tech.FMOD;
using Tech.General;
using Tech.Speech;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentRobotAnimController.StudentRobotAnimControllerAnimations;
using RobotMoves = Client.Animations.World.Physicals.Actors.Robot.RobotAnimController.RobotAnimControllerAnimations;
using Sounds = Client.FMOD.Banks.RobotTalk.sfx.Activities.RobotTalk;

namespace Client.Activities.RobotTalk;

/// <summary>One round: one sentence, from the first classmate to the robot.</summary>
public sealed partial class RobotTalkActivity
{
    private const int ReactionMs = 1500;
    private const float HandOverShare = 0.4f;
    private const float MicrophoneSize = 1.5f;

    private static readonly Animation[] StudentNayAnims = [Moves.RobotGameNay1, Moves.RobotGameNay2, Moves.RobotGameNay3];
    private static readonly Animation[] StudentYayAnims = [Moves.RobotGameYay1, Moves.RobotGameYay2, Moves.RobotGameYay3];
    private static readonly Animation[] StudentSuperYayAnims = [Moves.RobotGameSuperyay1, Moves.RobotGameSuperyay2, Moves.RobotGameSuperyay3];

    private List<RecognitionResult>? _results;
    private bool _didWell;
    private bool _tryAgain;

    private IEnumerator PlayRound()
    {
        CurrentRobotReaction = RobotDisplay.Reaction.Silent;
        yield return UpdateFlowState(RobotTalkFlowState.PrepareContent);
        HUD.Microphone.SetTargetSpeech(CurrentSentence, reinitializeWordsToListenFor: false);
        do
            yield return Attempt();
        while (_tryAgain);

        CurrentRobotReaction = _didWell ? RobotDisplay.Reaction.Good
            : _results is { Count: > 0 } ? RobotDisplay.GetReaction(HUD.Microphone.GetAccuracy(_results))
            : RobotDisplay.Reaction.Silent;
        var saidWell = DidPlayerSpeakItRight(CurrentRobotReaction);
        yield return UpdateFlowState(RobotTalkFlowState.RobotSpeaks);
        yield return NewBarrier(NewTimerf(Robot.Display.Reacts(CurrentRobotReaction)), saidWell ? Say(RobotVoice) : null);
        yield return UpdateFlowState(RobotTalkFlowState.EveryoneReact);
        yield return EveryoneReacts(saidWell);
        yield return UpdateFlowState(RobotTalkFlowState.RoundEnds);
        RegisterResult(saidWell);
        RoundEnded?.Invoke();
        yield return UpdateFlowState(RobotTalkFlowState.CompleteRound);
        if (saidWell)
            HUD.HeartCount++;
    }

    private IEnumerator Attempt()
    {
        _didWell = false;
        _tryAgain = false;
        _results = null;
        yield return UpdateFlowState(RobotTalkFlowState.Bot1Speaks);
        yield return TakeMicrophone();
        yield return Speak(Bots[0], Say(StudentVoice));
        yield return PassMicrophone(Bots[0], Bots[1], RobotStationAreaData.RobotTalk.Camera2);
        yield return UpdateFlowState(RobotTalkFlowState.Bot2Speaks);
        yield return Speak(Bots[1], Say(StudentVoice));
        yield return PassMicrophone(Bots[1], Child, RobotStationAreaData.RobotTalk.Camera3);
        yield return UpdateFlowState(RobotTalkFlowState.PlayerSpeaks);
        yield return Speak(Child, Listen());
        Play(Child, Moves.RobotGameExitMic);
    }

    private IEnumerator TakeMicrophone()
    {
        Robot.Display.SetSprite(CurrentLearningData.Picture);
        HandTo(Bots[0]);
        Play(Bots[0], Moves.RobotGameEnterMic);
        Play(Bots[1], Moves.RobotGameSLIdle);
        Play(Child, Moves.RobotGameSLIdle);
        Play(Robot, RobotMoves.Point);
        ActivityCamera!.SetCamera(RobotStationAreaData.RobotTalk.Camera1, LerpMode.Smooth);
        yield return LengthOf(Bots[0], Moves.RobotGameEnterMic);
    }

    private IEnumerator PassMicrophone(Student from, Student to, RuntimeObjectCamera view)
    {
        Play(from, Moves.RobotGamePassMic);
        Play(to, Moves.RobotGameReceiveMic);
        FMODEvent.PlayOneShot(this, Sounds.Passing_Mic);
        ActivityCamera!.SetCamera(view, LerpMode.Smooth);
        var length = LengthOf(from, Moves.RobotGamePassMic);
        yield return (int)(length * HandOverShare);
        HandTo(to);
        yield return (int)(length * (1 - HandOverShare));
    }

    private void HandTo(Student speaker)
    {
        _microphone.SetParentAndReset(speaker.PropBone);
        _microphone.LocalScale = new Vector3(MicrophoneSize);
        _microphone.SetActive(true);
    }

    private IEnumerator Speak(Student speaker, IEnumerator speech)
    {
        var notes = Effect.Spawn(this, Client.Assets.Activities.RobotTalk.Effects.SpeakingEffect, speaker, deleteWhenFinished: true);
        Play(speaker, Moves.RobotGameTalk);
        yield return speech;
        notes.Die();
    }

    private IEnumerator Say(Type voice) => ClientExtensions.PlayClips(
        CurrentLearningData.StructureAssets.GetVoiceOverStructure(CurrentLearningData.CurriculumWord.ID, voice).AudioClips.OfType<AudioClip>(), this);

    /// <summary>Ends when the answer is recognised and a grown-up, if asked, has decided.</summary>
    private IEnumerator Listen()
    {
        // A pause would leave the microphone open.
        CommonUI.Instance!.SetInGameMenuButtonInteractable(false);
        HUD.Microphone.SetSignPictureSprite(CurrentLearningData.Picture);
        HUD.Microphone.ActivateButton(
            CurrentSentence.Contains(' ') ? RobotTalkActivitySettings.SpeechRecordingDuration : RobotTalkActivitySettings.SpeechRecordingDurationShort);
        while (_results == null)
            yield return null;
        CommonUI.Instance.SetInGameMenuButtonInteractable(true);
    }

    private IEnumerator EveryoneReacts(bool saidWell)
    {
        var moves = !saidWell ? StudentNayAnims : Rand.NextBool(0.5f) ? StudentSuperYayAnims : StudentYayAnims;
        foreach (var (kid, move) in Kids.Zip(moves))
            Play(kid, move);
        Play(Robot, !saidWell ? RobotMoves.Nay : Rand.NextBool(0.5f) ? RobotMoves.Superyay : RobotMoves.Yay);
        FMODEvent.PlayOneShot(this, saidWell ? Sounds.Kids_Celebrate : Sounds.Kids_Disappointed);
        Robot.Display.SetSprite(saidWell ? CurrentLearningData.Picture : null);
        yield return ReactionMs;
        Robot.Display.SetSprite(null);
    }
}
