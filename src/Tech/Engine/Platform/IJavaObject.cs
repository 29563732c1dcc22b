using System;

namespace Tech.Engine.Java;

/// <summary>A handle to a Java object or class. An undisposed handle leaks until the program ends.</summary>
internal interface IJavaObject : IDisposable
{
    T Get<T>(string field);

    void Set<T>(string field, T value);

    T Call<T>(string method, params object?[] arguments);

    void Call(string method, params object?[] arguments);
}
