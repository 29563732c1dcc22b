using System;
using System.Collections.Generic;

namespace Backend;

/// <summary>All that goes wrong at present.</summary>
public sealed class Faults
{
    private readonly List<Fault> _faults = [];

    /// <summary>Seconds that a new access token lasts.</summary>
    public int TokenLife { get; set; } = 3600;

    /// <summary>Access tokens from before this moment count as expired.</summary>
    public DateTimeOffset Expired { get; set; } = DateTimeOffset.MinValue;

    /// <summary>Whether the provider takes no refresh token.</summary>
    public bool RefusesRefresh { get; set; }

    /// <summary>Whether the provider hangs up on everybody.</summary>
    public bool ProviderIsDown { get; set; }

    public void Add(Fault fault)
    {
        if (!fault.IsKnown)
            throw new ArgumentException($"There is no fault \"{fault.Kind}\": a status, slow, cut, garbage, pages or body.");
        lock (_faults)
            _faults.Add(fault);
    }

    public void Add(string request, string kind, int amount = 0, int times = int.MaxValue) =>
        Add(new Fault(request, kind, amount) { Left = times });

    /// <summary>Everything works again. Tokens that were declared expired stay so.</summary>
    public void Mend()
    {
        lock (_faults)
            _faults.Clear();
        TokenLife = 3600;
        RefusesRefresh = ProviderIsDown = false;
    }

    /// <summary>The fault that this request meets, which is used up a little by that.</summary>
    internal Fault? Next(string request)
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
