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
    public void RuntimeCheckerReportsNoUnexpectedError() => RunChecks();

    [Fact]
    public void SpeechRecCheckerReportsOnlyWordsThatTheRecogniserDoesNotKnow()
    {
        RunChecks();
        SpeechRecChecker.ValidateWithSpeechRecognition("ice cream");
        Assert.False(HasErrors);
        SpeechRecChecker.ValidateWithSpeechRecognition("big Wuggle-Pot.");
        Assert.Contains("original word: \"Wuggle-Pot.\" sanitized word: \"wugglepot\"", Assert.Single(TakeErrors()));
    }

    /// <summary>Waits for all checks, and fails if they report an unexpected error.</summary>
    private void RunChecks()
    {
        UntilInRealTime(static () => GlobalScope.Instance?.GetDependants().OfType<Coroutine>().Any() == false);
        // The check of storybook scripts is not implemented, and reports so. Words also link to collections that the other check does not load.
        ClaimErrors("needs to be fixed up|document id not known");
    }
}
