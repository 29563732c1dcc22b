/*
 * Tests what is sent when a player has spoken: the JSON record for the backend and the audio
 * upload. The record is read back from the request that the test backend received. For the upload,
 * a listener counts the connections that are opened.
 */
using System;
using System.Linq;
using Client.Account;
using Client.Activities.Common;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.Engine.S3;
using Tech.Pellora;
using Tech.Speech;
using Tests.Accounts;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Tutor;

public sealed class VoiceSampleTests : AccountTestBase
{
    [Fact]
    public void VoiceSampleContainsTheExpectedAndTheRecognisedWords()
    {
        Connect();
        VoiceSamples.SubmitToBackend("one", ["A", "cat."], [new RecognitionResult("cat", "K AE T")], isCorrect: true, 0.75f);
        // Waits until the request has a status, not merely until it is listed.
        Until(() => Backend.Requests.Any(static request => request.Address.EndsWith("voicesamples", StringComparison.Ordinal) && request.Status != 0));

        // The service's address ends in a slash, and the request's path begins with one.
        var record = JObject.Parse(Assert.Single(Posted("world/api//voicesamples")));
        Assert.Equal("one", (string?)record["Path"]);
        Assert.Equal(VoiceSamples.SessionGuid.ToString(), (string?)record["SessionId"]);
        // The expected word keeps its full stop, while the recognised one has none.
        Assert.Equal("cat.", (string?)record["TargetSpeech"]![1]);
        Assert.Equal("cat", (string?)record["Results"]![0]!["Word"]);
        Assert.Equal("K AE T", (string?)record["Results"]![0]!["PhonemeString"]);
        // 0.75 is an exact binary fraction, so it can be compared without a tolerance.
        Assert.Equal(0.75f, (float)record["Accuracy"]!);
    }

    [Fact]
    public void VoiceSampleWithoutAPathIsRefused() =>
        Assert.Throws<ArgumentException>(static () => VoiceSamples.SubmitToBackend("", ["cat"], [], false, 0));

    [Fact]
    public void VoiceSampleOfAGuestIsNotUploaded()
    {
        TestDeployment.Use("""{ "Storage": { "Endpoint": "http://127.0.0.1:9/", "Bucket": "ours", "KeyId": "key", "Secret": "secret" } }""");
        Choose(Product.WrenfoldWorld);
        S3Uploader.Initialize();
        Run(Pellora.Initialise(Endpoint.VelmontWorld));
        // Going on offline makes the player a guest, although the storage is configured and the
        // uploader initialised.
        Run(Pellora.ContinueOffline());
        using var connections = new ConnectionListener();
        // 4,800 samples at 48,000 per second last a tenth of a second.
        var voice = AudioClip.Create("", 4_800, 1, 48_000);
        VoiceSamples.Submit(voice, "cat", [new RecognitionResult("cat", "K AE T")]);
        // Another upload shows when a connection for the first one would have been opened.
        VoiceSamples.SubmitAudioToS3("other", voice, onUploadSuccess: null);
        Until(() => connections.Count > 0);
        // Leaves a second for a late connection. A count of one then belongs to "other" alone.
        Pass(1);
        Assert.Equal(1, connections.Count);
    }
}
