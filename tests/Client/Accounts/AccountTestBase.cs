using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Runtime.CompilerServices;
using System.Threading.Tasks;
using Client;
using Client.Account;
using Client.Localisation;
using Tech.Flow;
using Tech.General;
using Tech.Pellora;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;

namespace Tests.Accounts;

/// <summary>Base of account tests: runs the program with its own local backend, which uses the program's clock.</summary>
public abstract class AccountTestBase : HostTestBase
{
    /// <summary>The coins of the backend's sample account "child".</summary>
    protected internal const int SampleCoins = 250;

    /// <summary>The number of words that the sample account has practised.</summary>
    protected const int SampleWords = 250;

    protected const int SampleOutfits = 4;
    protected const int SampleStickers = 12;
    protected const int SampleStories = 3;

    private const float ShortFrameSeconds = 0.001f;

    /// <param name="signInSecret">The secret of a personal backend; null starts a backend that anybody may sign in to.</param>
    protected AccountTestBase(string? signInSecret = null)
    {
        Backend = Own(new BackendDriver(this, signInSecret));
        DeviceInfo.Initialize();
        LocalisationManager.Load("SetupFlow/Auth/SignInError,Nobody signed in to {0}.");
        Choose(Product.WrenfoldWorld);
        SmallCatalogue.Install();
    }

    protected BackendDriver Backend { get; }

    protected WorldService World => Pellora.WorldService!;

    /// <summary>Selects the edition, with the backend of the deployment settings.</summary>
    protected static void Choose(Product product) => WrenfoldApp.BuildManifest = new BuildManifest
    {
        Product = product,
        Platform = BuildPlatform.Windows,
        VersionNumber = "2.1",
        ServerAddress = DeploymentSettings.Current.Backend,
    };

    /// <summary>Runs frames until a routine has ended.</summary>
    protected void Run(IEnumerator routine) => Wait(new Coroutine(() => routine));

    protected T Run<T>(Task<T> task)
    {
        Until(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }

    protected void Run(Task task)
    {
        Until(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    protected void Wait(Transient transient) => Until(() => transient.IsDeleted);

    /// <summary>Runs very short frames until a condition holds, so that tokens do not expire while a busy machine waits.</summary>
    protected void Until(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "") =>
        UntilInRealTime(condition, ShortFrameSeconds, what);

    /// <summary>Advances the program's time, pausing for the backend so that it keeps up on a busy machine.</summary>
    protected void Pass(float seconds)
    {
        const float FrameSeconds = 0.25f;
        // Hardly any time may pass for the program, because it reads records again if their answer has taken a second.
        const float WaitingFrameSeconds = 0.00001f;
        for (var frame = 0; frame < seconds / FrameSeconds; frame++)
        {
            Frames(1, FrameSeconds);
            OpenRequests.WaitForAll(() => Frames(1, WaitingFrameSeconds));
        }
    }

    /// <summary>Signs in with an account of the backend.</summary>
    protected void Connect(string person = "child")
    {
        Backend.Person = person;
        Run(Pellora.Initialise(WrenfoldApp.BuildManifest.Product == Product.WrenfoldWorld ? Endpoint.VelmontWorld : Endpoint.VelmontClassroom));
        Run(Pellora.Connect(false, null));
    }

    /// <summary>The bodies posted to a path since the start. It leaves out requests without an answer, which may not have changed the account yet.</summary>
    protected IReadOnlyList<string> Posted(string path) =>
    [
        .. Backend.Requests.Where(request => request is { Method: "POST", Status: not 0 } && request.Address == path).Select(static request => request.Body),
    ];
}
