using System;

namespace Tech.Flow;

/// <summary>Ends once its condition holds, which resumes any coroutine waiting on it.</summary>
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
