using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Calls handlers for the pointer events on its object, and for its selection and deselection.</summary>
/// <remarks>
/// Presses, clicks, drags and wheel events without a handler go to the parent. An object can be dragged only if it has a handler for
/// <see cref="PointerEventKind.Drag"/>.
/// </remarks>
public sealed class PointerTriggers : UiPart
{
    private readonly List<(PointerEventKind Kind, Action<UiEvent> Handler)> _entries = [];

    public void Add(PointerEventKind kind, Action<UiEvent> handler) => _entries.Add((kind, handler));

    public void Clear() => _entries.Clear();

    internal bool Handles(PointerEventKind kind) => _entries.Exists(entry => entry.Kind == kind);

    internal void Call(PointerEventKind kind, UiEvent uiEvent)
    {
        // A copy, because a handler may add or remove handlers.
        foreach (var (wanted, handler) in _entries.ToArray())
        {
            if (wanted == kind)
                SafeEvents.Raise(handler, uiEvent, this);
        }
    }
}
