using System;

namespace Tech.Flow;

/// <summary>A transient that holds a value which arrives later, and ends when it does.</summary>
/// <remarks>A future can end without a value, for example when its owner is deleted; check <see cref="Available"/> where that can happen.</remarks>
public class Future<TVal>(string name = "") : Transient(name)
{
    /// <summary>Raised when the value arrives, before waiters resume.</summary>
    public event TypedFutureArrivedEventHandler<TVal>? Arrived;

    /// <summary>The value, without a check that it has arrived.</summary>
    public TVal StoredValue { get; set; } = default!;

    public bool Available { get; set; }

    public TVal Value
    {
        get => Available ? StoredValue : throw new InvalidOperationException("Future value has not been set yet");
        set
        {
            if (Available)
                throw new InvalidOperationException("Cannot set a future value twice");
            SetValue(value);
        }
    }

    public static implicit operator TVal(Future<TVal> future) => future.Value;

    /// <summary>Sets the value, without a check that there is none yet.</summary>
    public void SetValue(TVal result)
    {
        StoredValue = result;
        Available = true;
        Arrived?.Invoke(this);
        Delete();
    }
}
