using System;

namespace Tech.Flow;

/// <summary>Ends by itself once its condition holds, and so resumes whoever waits on it.</summary>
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
