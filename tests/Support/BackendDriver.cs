using System;
using System.Collections.Generic;
using Backend;

namespace Tests.Support;

/// <summary>Runs a local backend for one test, and stands in for the person who signs in to it in the browser.</summary>
/// <remarks>The program uses this backend from now on. Let <see cref="FlowTestBase.Own"/> stop it.</remarks>
public sealed class BackendDriver : IDisposable
{
    private readonly BackendHost _host;

    /// <param name="signInSecret">The secret of a personal backend; null starts a backend that anybody may sign in to.</param>
    public BackendDriver(HostTestBase test, string? signInSecret = null)
    {
        _host = BackendHost.Start(new BackendOptions { Time = Time, SignInSecret = signInSecret });
        TestDeployment.Use(_host.Settings());
        test.AddressOpener = Open;
    }

    /// <summary>Raised with the address of each page, before the person answers it.</summary>
    public event Action<string>? PageOpened;

    public ProgramTime Time { get; } = new();

    public string Address => _host.Address;

    public AccountBook Accounts => _host.Accounts;

    public Faults Faults => _host.Faults;

    public Secrets Secrets => _host.Secrets;

    public IReadOnlyList<RequestRecord> Requests => _host.Requests;

    /// <summary>The account that the person chooses on a sign-in page; "" cancels, and null leaves the page open.</summary>
    public string? Person { get; set; } = "child";

    /// <summary>The secret that the browser sends to a personal backend.</summary>
    public string? PresentedSecret { get; set; }

    /// <summary>The number of sign-in and sign-out pages that the program has opened.</summary>
    public int SignInPages { get; private set; }

    /// <summary>The address that the program has opened last; null if it has opened none.</summary>
    public string? OpenedPage { get; private set; }

    public void Dispose()
    {
        try
        {
            OpenRequests.WaitForAll();
        }
        finally
        {
            _host.Dispose();
        }
    }

    private bool Open(string address)
    {
        OpenedPage = address;
        PageOpened?.Invoke(address);
        if (!address.Contains("/sign-"))
            return true;
        SignInPages++;
        if (Person != null)
            _ = Visitor.Visit(address, Person, PresentedSecret);
        return true;
    }
}
