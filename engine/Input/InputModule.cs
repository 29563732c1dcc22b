using System.Collections.Generic;
using SDL;

namespace GameEngine;

/// <summary>Queues the input of devices and of <see cref="InputFeed"/>, and applies it to the <see cref="State"/> once per frame.</summary>
internal sealed class InputModule : FrameModule
{
    private readonly Queue<InputEvent> _pending = new();

    public static InputModule Current { get; private set; } = null!;

    public InputState State { get; } = new();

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
        while (_pending.TryPeek(out var next) && State.TryApply(next))
        {
            _pending.Dequeue();
            if (next.Kind == InputKind.Pause)
                break;
        }
    }

    public void Add(InputEvent inputEvent) => _pending.Enqueue(inputEvent);

    private void Receive(SDL_Event sdlEvent)
    {
        if (!Exclusive && DeviceEvents.Translate(sdlEvent) is { } inputEvent)
            Add(inputEvent);
    }
}
