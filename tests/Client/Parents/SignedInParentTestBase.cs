using System.IO;
using System.Linq;
using GameEngine;
using Tech.General;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;

namespace Tests.Parents;

/// <summary>Base of tests in which the World edition is signed in to a local backend.</summary>
public abstract class SignedInParentTestBase : ParentTestBase
{
    protected SignedInParentTestBase() => Backend = Own(new BackendDriver(this));

    protected BackendDriver Backend { get; }

    protected void SignIn(string account, BuildConfiguration configuration = BuildConfiguration.Release)
    {
        Backend.Person = account;
        Start(Product.WrenfoldWorld, configuration, DeploymentSettings.Current.Backend);
        GoOnToWelcome();
    }

    protected bool Posted(string text) => CountPosts(text) > 0;

    /// <summary>Waits until the backend has everything that the program had to send.</summary>
    protected void UntilSent()
    {
        const float MostSecondsBeforeSending = 5;
        Wait(MostSecondsBeforeSending);
        // The file of unsent changes is deleted after the last answer.
        UntilInRealTime(static () => Directory.GetFiles(Path.Combine(Application.PersistentFolder, "unsent")).Length == 0);
        OpenRequests.WaitForAll(() => Frames());
    }

    protected int CountPosts(string text) => Backend.Requests.Count(request => request.Method == "POST" && request.Body.Contains(text));
}
