using System.Collections.Generic;
using SDL;

namespace GameEngine;

/// <summary>Collects what devices and <see cref="InputFeed"/> report, and latches it once a frame.</summary>
internal sealed class InputModule : FrameModule
{
    private readonly Queue<InputEvent> _waiting = new();

    public static InputModule Current { get; private set; } = null!;

    public InputState State { get; private set; } = new();

    /// <summary>Whether input from real devices is ignored.</summary>
    public bool Exclusive { get; set; }

    public override void Start(EngineHost host)
    {
        Current = this;
        WindowModule.Current.EventReceived += Receive;
    }

    public override void Stop() => WindowModule.Current.EventReceived -= Receive;

    public override void ReadInput()
    {
        State.BeginFrame();
        while (_waiting.TryPeek(out var next) && State.TryApply(next))
        {
            _waiting.Dequeue();
            if (next.Kind == InputKind.Pause)
                break;
        }
    }

    public void Add(InputEvent inputEvent) => _waiting.Enqueue(inputEvent);

    private void Receive(SDL_Event received)
    {
        if (!Exclusive && DeviceEvents.Translate(received) is { } inputEvent)
            Add(inputEvent);
    }
}
