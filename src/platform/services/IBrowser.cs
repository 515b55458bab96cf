namespace Driftward.Platform;

/// <summary>Shows web pages outside the game. Go through <see cref="Services.OpenLink"/>, which checks the address.</summary>
public interface IBrowser
{
    void Open(Uri address);
}
