using System;
using System.Collections;
using Tech.Flow;

namespace Client;

/// <summary>One step of a <see cref="ProcessRunner"/>, which lasts as long as the transient that it starts. Not used at present.</summary>
public abstract class Process : Transient
{
    protected Process(string name, Func<Transient> processFunc) : base(name) => ProcessFunc = processFunc;

    protected Process(string name, Func<IEnumerator> routine) : this(name, () => new Coroutine(routine))
    {
    }

    protected Process(string name, Action action) : base(name) => ProcessFunc = () =>
    {
        action();
        return DeletedTransient();
    };

    public Func<Transient> ProcessFunc { get; }

    public virtual IEnumerator Run()
    {
        yield return ProcessFunc();
    }
}
