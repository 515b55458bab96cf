namespace Driftward.Game;

/// <summary>An icon made of a frame, a picture and a line of text.</summary>
public abstract class UI_ItemElem_BaseImage_Script : UI_ItemElem_Script
{
    public required Image bgImg, iconImg;
    public required Label quantityTmp;

    public virtual void SetTxt_Func(string text) => quantityTmp.Text = text;

    protected void SetSprites(Sprite? background, Sprite? icon)
    {
        bgImg.SetNativeSize_Func(background);
        iconImg.SetNativeSize_Func(icon);
    }
}
