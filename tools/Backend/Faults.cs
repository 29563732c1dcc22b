using System;
using System.Collections.Generic;

namespace Backend;

/// <summary>The faults that a test backend injects at present.</summary>
public sealed class Faults
{
    private const int DefaultTokenLife = 3600;

    private readonly List<Fault> _faults = [];

    /// <summary>The lifetime of new access tokens in seconds.</summary>
    public int TokenLife { get; set; } = DefaultTokenLife;

    /// <summary>Access tokens that were issued before this time are refused.</summary>
    public DateTimeOffset Expired { get; set; } = DateTimeOffset.MinValue;

    /// <summary>Whether the identity provider refuses all refresh tokens.</summary>
    public bool RefusesRefresh { get; set; }

    /// <summary>Whether the identity provider drops every connection.</summary>
    public bool ProviderIsDown { get; set; }

    public void Add(Fault fault)
    {
        if (!fault.IsKnown)
            throw new ArgumentException($"The fault \"{fault.Kind}\" is unknown: use an HTTP status, slow, cut, garbage, pages or body.");
        lock (_faults)
            _faults.Add(fault);
    }

    public void Add(string request, string kind, int amount = 0, int times = int.MaxValue) =>
        Add(new Fault(request, kind, amount) { Left = times });

    /// <summary>Ends all faults. Access tokens that were declared expired are still refused.</summary>
    public void Mend()
    {
        lock (_faults)
            _faults.Clear();
        TokenLife = DefaultTokenLife;
        RefusesRefresh = false;
        ProviderIsDown = false;
    }

    /// <summary>Finds the fault for a request and counts it; null if the request is answered properly.</summary>
    internal Fault? Take(string request)
    {
        lock (_faults)
        {
            var fault = _faults.Find(fault => fault.Left > 0 && (fault.Request == "*" || fault.Request.TrimEnd('/') == request));
            if (fault != null)
                fault.Left--;
            return fault;
        }
    }
}
