using System;
using System.Linq;
using Client.Activities.Common;
using Newtonsoft.Json.Linq;
using Tech.Speech;
using Tests.Accounts;
using Xunit;

namespace Tests.Tutor;

public sealed class VoiceSampleTests : AccountTestBase
{
    [Fact]
    public void VoiceSampleContainsTheExpectedAndTheRecognisedWords()
    {
        Connect();
        Assert.Throws<ArgumentException>(static () => VoiceSamples.SubmitToBackend("", ["cat"], [], false, 0));
        VoiceSamples.SubmitToBackend("one", ["A", "cat."], [new RecognitionResult("cat", "K AE T")], isCorrect: true, 0.75f);
        Until(() => Backend.Requests.Any(static request => request.Address.EndsWith("voicesamples", StringComparison.Ordinal) && request.Status != 0));

        // The service's address ends in a slash, and the request's path begins with one.
        var record = JObject.Parse(Assert.Single(Posted("world/api//voicesamples")));
        Assert.Equal("one", (string?)record["Path"]);
        Assert.Equal(VoiceSamples.SessionGuid.ToString(), (string?)record["SessionId"]);
        Assert.Equal("cat.", (string?)record["TargetSpeech"]![1]);
        Assert.Equal("K AE T", (string?)record["Results"]![0]!["PhonemeString"]);
        Assert.Equal(0.75f, (float)record["Accuracy"]!);
    }
}
