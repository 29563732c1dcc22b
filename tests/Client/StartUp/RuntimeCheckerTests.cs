using System.Linq;
using Client;
using EngineClient;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.StartUp;

/// <summary>Tests of the development scene that checks the content.</summary>
public sealed class RuntimeCheckerTests() : EndToEndTestBase("RuntimeChecker")
{
    [Fact]
    public void RuntimeCheckerFindsEveryWordOfSpeakingActivitiesInTheRecogniser()
    {
        UntilInRealTime(static () => GlobalScope.Instance?.GetDependants().OfType<Coroutine>().Any() == false);
        var errors = TakeErrors();
        // The check of storybook scripts is not implemented, and reports so.
        Assert.Contains(errors, static error => error.Contains("needs to be fixed up"));
        Assert.DoesNotContain(errors, static error => error.Contains("SpeechRecognition") || error.Contains("Actual"));

        SpeechRecChecker.ValidateWithSpeechRecognition("ice cream");
        Assert.False(HasErrors);
        SpeechRecChecker.ValidateWithSpeechRecognition("big Wuggle-Pot.");
        Assert.Contains("original word: \"Wuggle-Pot.\" sanitized word: \"wugglepot\"", Assert.Single(TakeErrors()));
    }
}
