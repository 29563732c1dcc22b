using System;

namespace Tech.Flow;

/// <summary>A service that deletes itself when its condition becomes true, which resumes every coroutine waiting on it.</summary>
public sealed class Sentry : Service
{
    public Sentry(Func<bool> sentryFunc) : base("Sentry")
    {
        SentryFunc = sentryFunc;
        Check();
    }

    public Func<bool> SentryFunc { get; set; }

    public void Check()
    {
        if (SentryFunc())
            Delete();
    }

    protected override void Step()
    {
        base.Step();
        Check();
    }
}
