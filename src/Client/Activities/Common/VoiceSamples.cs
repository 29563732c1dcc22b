/*
 * Sends a spoken answer in two stages: the audio goes to storage first, and the upload's success
 * callback then scores the answer and posts the results. Both stages share a fresh GUID as their
 * name, which links the recording to its results. If the upload does not succeed, no results are
 * posted.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using GameEngine;
using Tech.Engine.S3;
using Tech.Speech;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Activities.Common;

/// <summary>Uploads spoken answers with their recognition results to the storage and the backend that the deployment configures, if any.</summary>
public static class VoiceSamples
{
    /// <summary>
    /// Created once per run of the program, so all samples posted in that run carry the same
    /// session id.
    /// </summary>
    public static Guid SessionGuid { get; } = Guid.NewGuid();

    /// <summary>Uploads an answer and then its results. A guest's voice never leaves the device.</summary>
    public static void Submit(AudioClip audioClip, string targetSentence, List<RecognitionResult> results)
    {
        // The pattern fails for a missing service as well as for an offline one.
        if (Pellora.BaseService is not { IsOffline: false })
            return;
        var name = Guid.NewGuid().ToString();
        SubmitAudioToS3(name, audioClip, () =>
        {
            var isCorrect = Recognition.DidSay(targetSentence, results, out var accuracy);
            // Splitting at single spaces turns "the red cat" into three target words.
            SubmitToBackend(name, [.. targetSentence.Split(' ')], results, isCorrect, accuracy);
        });
    }

    public static void SubmitAudioToS3(string fileName, AudioClip audioClip, Action? onUploadSuccess) =>
        S3Uploader.UploadAudioClip(fileName, audioClip, onUploadSuccess);

    public static void SubmitToBackend(string? path, List<string> targetSpeech, List<RecognitionResult> speechResults, bool isCorrect, float accuracy)
    {
        if (string.IsNullOrEmpty(path))
            throw new ArgumentException("path is " + (path == null ? "null" : "empty"));
        if (targetSpeech.Count == 0)
            throw new ArgumentException("targetSpeech has no items");
        // Checked again because the service may have gone offline while the audio was uploading.
        if (Pellora.BaseService is not { IsOffline: false } service)
            return;

        // The request is not awaited, so callers get no result from it.
        _ = service.HttpClient.Post<object>("/voicesamples", new VoiceSample
        {
            SampleId = path,
            Path = path,
            TargetSpeech = targetSpeech,
            SessionId = SessionGuid.ToString(),
            IsCorrect = isCorrect,
            Results = [.. speechResults.Select(static heard => new VoiceResult { Word = heard.Word, PhonemeString = heard.PhonemeString })],
            Accuracy = accuracy,
            DeviceUniqueId = DeviceInfo.DeviceId,
        });
    }
}
