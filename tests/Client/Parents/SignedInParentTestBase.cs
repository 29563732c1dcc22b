using System.Linq;
using Backend;
using GameEngine;
using Tech.General;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;

namespace Tests.Parents;

/// <summary>Base of tests in which the World edition is signed in to a local backend.</summary>
public abstract class SignedInParentTestBase : ParentTestBase
{
    private readonly BackendHost _backend = BackendHost.Start(new BackendOptions { Time = new ProgramTime() });

    /// <summary>The account that the user chooses on the sign-in page.</summary>
    protected string Account { get; set; } = "";

    /// <summary>The address that the program has opened last in the browser.</summary>
    protected string OpenedPage { get; private set; } = "";

    public override void Dispose()
    {
        base.Dispose();
        OpenRequests.WaitForAll();
        _backend.Dispose();
    }

    protected void SignIn(string account, BuildConfiguration configuration = BuildConfiguration.Release)
    {
        Account = account;
        TestDeployment.Use(_backend.Settings());
        ApplicationModule.Current.Open = address =>
        {
            OpenedPage = address;
            _ = Visitor.Visit(address, Account);
            return true;
        };
        Start(Product.WrenfoldWorld, configuration, DeploymentSettings.Current.Backend);
        GoOnToWelcome();
    }

    protected bool Posted(string text) => CountPosts(text) > 0;

    protected int CountPosts(string text) => _backend.Requests.Count(request => request.Method == "POST" && request.Body.Contains(text));
}
