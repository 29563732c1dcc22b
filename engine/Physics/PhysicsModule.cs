using System.Collections.Generic;

namespace GameEngine;

/// <summary>Holds all colliders and bodies, and advances them in even steps of game time.</summary>
internal sealed class PhysicsModule : FrameModule
{
    private const double StepSeconds = 0.02;

    private readonly ContactPass3D _contacts = new();
    private readonly ContactPass2D _flatContacts = new();
    private readonly HashSet<string> _refused = [];
    private double _time;
    private long _steps;

    public static PhysicsModule Current { get; private set; } = null!;

    public LiveSet<Collider> Colliders { get; } = new();

    public LiveSet<Collider2D> Colliders2D { get; } = new();

    public LiveSet<RigidBody> Bodies { get; } = new();

    public LiveSet<Body2D> Bodies2D { get; } = new();

    public override void Start(EngineHost host) => Current = this;

    public override void StepPhysics()
    {
        _time += Clock.Delta;
        // The tolerance keeps accumulated frame times from losing a step to rounding.
        while ((_steps + 1) * StepSeconds <= _time + 1e-6)
        {
            _steps++;
            foreach (var body in Bodies2D.All)
                body.Step((float)StepSeconds);
            EngineHost.Current.Scripts.EachPhysicsStep();
        }

        _contacts.Run(Colliders.All);
        _flatContacts.Run(Colliders2D.All);
    }

    /// <summary>Reports a query with NaN positions, once for each kind of query.</summary>
    public void ReportInvalidQuery(string what)
    {
        if (_refused.Add(what))
            EngineLog.Warning($"{what} with a position or direction that is not finite was refused.");
    }
}
