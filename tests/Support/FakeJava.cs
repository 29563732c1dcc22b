using System;
using System.Collections.Generic;
using Tech.Engine.Java;

namespace Tests.Support;

/// <summary>The Java runtime of a simulated Android device, in which one object stands for all Java classes and objects.</summary>
/// <param name="valueOf">Returns the value of a field or the result of a method by its name; null stands for the object itself.</param>
internal sealed class FakeJava(Func<string, object?> valueOf) : IJava, IJavaObject
{
    /// <summary>Every call in order: the name of the method, then its arguments.</summary>
    public List<string> Calls { get; } = [];

    /// <summary>The number of handles that the program has not disposed of.</summary>
    public int OpenHandles { get; private set; }

    /// <summary>Receives the calls of the Java interface that the program has implemented last.</summary>
    public Action<string, IJavaObject?[]>? Listener { get; private set; }

    public IJavaObject Class(string name) => OpenHandle();

    public IJavaObject New(string className, params object?[] arguments) => OpenHandle();

    public IJavaObject Implement(string interfaceName, Action<string, IJavaObject?[]> called)
    {
        Listener = called;
        return OpenHandle();
    }

    public T Get<T>(string field) => (T)(valueOf(field) ?? OpenHandle());

    public void Set<T>(string field, T value)
    {
    }

    public T Call<T>(string method, params object?[] arguments)
    {
        Call(method, arguments);
        return Get<T>(method);
    }

    public void Call(string method, params object?[] arguments) => Calls.Add($"{method} {string.Join(' ', arguments)}");

    public void Dispose() => OpenHandles--;

    private FakeJava OpenHandle()
    {
        OpenHandles++;
        return this;
    }
}
