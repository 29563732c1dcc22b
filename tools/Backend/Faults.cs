using System;
using System.Collections.Generic;
using System.Threading.Tasks;

namespace Backend;

/// <summary>The faults that a test backend injects at present.</summary>
public sealed class Faults
{
    private const int DefaultTokenLifeSeconds = 3600;

    private readonly List<Fault> _faults = [];

    /// <summary>The lifetime of new access tokens.</summary>
    public int TokenLifeSeconds { get; set; } = DefaultTokenLifeSeconds;

    /// <summary>Access tokens that were issued before this time are refused.</summary>
    public DateTimeOffset ExpiredBefore { get; private set; } = DateTimeOffset.MinValue;

    /// <summary>Whether the identity provider refuses all refresh tokens.</summary>
    public bool RefusesRefresh { get; set; }

    /// <summary>Whether the identity provider drops every connection.</summary>
    public bool ProviderIsDown { get; set; }

    public void Add(Fault fault)
    {
        if (!fault.IsKnown)
            throw new ArgumentException($"The fault \"{fault.Kind}\" is unknown: use an HTTP status, slow, done, cut, garbage, pages or body.");
        lock (_faults)
            _faults.Add(fault);
    }

    public void Add(string request, string kind, int amount = 0, int times = Fault.Endless) =>
        Add(new Fault(request, kind, amount) { Left = times });

    /// <summary>Makes all present access tokens expire.</summary>
    /// <remarks>Tokens state their time in whole seconds, so this waits for the next second, from which on new tokens are valid.</remarks>
    public async Task ExpireTokens()
    {
        var now = DateTimeOffset.UtcNow;
        ExpiredBefore = DateTimeOffset.FromUnixTimeSeconds(now.ToUnixTimeSeconds() + 1);
        await Task.Delay(ExpiredBefore - now);
    }

    /// <summary>Ends all faults. Access tokens that were declared expired are still refused.</summary>
    public void Mend()
    {
        lock (_faults)
            _faults.Clear();
        TokenLifeSeconds = DefaultTokenLifeSeconds;
        RefusesRefresh = false;
        ProviderIsDown = false;
    }

    /// <summary>Finds the fault for a request and counts it; null if the request is answered properly.</summary>
    /// <remarks>Those for a number of requests come first, in their order. Of the endless ones, only the latest has an effect.</remarks>
    internal Fault? Take(string request)
    {
        lock (_faults)
        {
            var counted = _faults.Find(fault => !fault.IsEndless && fault.Left > 0 && fault.Hits(request));
            if (counted == null)
                return _faults.FindLast(fault => fault.IsEndless && fault.Hits(request));
            counted.Left--;
            return counted;
        }
    }
}
